export const markdownSample = `# Markdown sample

Everything that a text of the content system can hold, in one document.

## Paragraphs

A paragraph is one or more lines of text with an empty line before and after it. This one is long enough to run over several lines on a phone, so that the line height can be judged.

A second paragraph follows the first.
This line stands on a line of its own in the source.

## Headings

# Heading 1
## Heading 2
### Heading 3
#### Heading 4
##### Heading 5
###### Heading 6

## Horizontal rules

Three hyphens:

---

Three asterisks:

***

## Emphasis

**Bold with asterisks**

__Bold with underscores__

*Italic with asterisks*

_Italic with underscores_

~~Struck through~~

**Note: italic is not supported, the typeface has no italic face.**

## Blockquotes

> A quote can hold other quotes.
>
>> Each further sign goes one level deeper.
>>
>>> This is the third level.

## Lists

### Unordered

+ Start a line with \`+\`, \`-\` or \`*\`
+ Two spaces more make a list within the list:
  - The marker changes
    * And changes again
    * Second item of the third level
  - Back on the second level
+ The last item, which is long enough to show that its second line begins under the first and not under the bullet

**Note: lists within lists render poorly, avoid them.**

### Ordered

1. Check in at the start of the trip
2. Change where the planner says so
3. Check out at the end

Starting at another number:

57. Fifty-seven
58. Fifty-eight

## Code

Inline \`code\` within a sentence.

Indented:

    // Some comments
    line 1 of code
    line 2 of code

Fenced:

\`\`\`
Sample text here...
\`\`\`

Fenced, with a language:

\`\`\` js
const minutes = (seconds) => Math.round(seconds / 60);

console.log(minutes(90));
\`\`\`

## Tables

| Ticket | Valid for |
| ------ | --------- |
| 1 hour | One hour after the first check-in |
| 1 day | Until four o'clock the next night |
| 7 days | 168 hours after the first check-in |

Right-aligned columns:

| Ticket | Price |
| -----: | ----: |
| 1 hour | € 4.50 |
| 1 day | € 9.50 |
| 7 days | € 41.00 |

## Links

[A link](https://example.com/)

[A link with a title](https://example.com/tickets "The tickets")

[A link with a "quote" in its text](https://example.com/quotes)

A bare address: <https://example.com/addresses>

Within a running sentence [a link may be so long that it has to break across two lines](https://example.com/long) and the sentence goes on after it.

## Images

![A tram](https://picsum.photos/id/1070/320/180)
![A bridge](https://picsum.photos/id/1015/320/180 "The bridge")

By reference:

![A city][city]

[city]: https://picsum.photos/id/1029/320/180 "The city"
`;
