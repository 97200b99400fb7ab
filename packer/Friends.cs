using System.Runtime.CompilerServices;

// It draws the pages of books with the same hand.
[assembly: InternalsVisibleTo("Bookmaker")]
