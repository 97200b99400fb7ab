/*
 * Checks where LineBreaker parts a text, counting each letter and space as 1 wide.
 */
extern alias maker;

using maker::Bookmaker;

namespace Playhouse.Tests.Books.Bookmaking;

public class LineBreakerTests
{
    [Theory]
    [InlineData("one line", 20, "one line")]
    [InlineData("all lines are about equally long", 28, "all lines are|about equally long")]
    [InlineData("It rains all day. A frog sings in a pot.", 26, "It rains all day.|A frog sings in a pot.")]
    [InlineData("unbreakable", 5, null)]
    [InlineData("So he sang: la la la, la la la!", 28, "So he sang:|la la la, la la la!", 3)]
    public void Lines_are_few_and_calm(string text, int room, string? expected, int first = 0)
    {
        var words = text.Split(' ');
        // No lines come back if a word is wider than the room: "unbreakable" needs 11 of 5. With
        // first = 3, the expected first line holds exactly three words.
        var lines = LineBreaker.Break(words, Array.ConvertAll(words, word => (float)word.Length), 1, room, most: 4, first);

        Assert.Equal(expected, lines is null ? null : string.Join('|', lines.Select(line => string.Join(' ', words[line]))));
    }
}
