/** Those whose name holds the search text, in the order of the names' character codes. */
export function findAttractions<Product extends { name: string }>(products: Product[], searchText: string): Product[] {
  return products
    .filter(({ name }) => name.toLowerCase().includes(searchText.toLowerCase()))
    .sort((one, other) => Number(one.name > other.name) - Number(one.name < other.name));
}
