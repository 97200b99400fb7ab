/*
 * Checks that Lzf, which reads the books, gets back the very bytes that LzfWriter packed.
 */
extern alias maker;

using System.Text;
using maker::Bookmaker;
using Playhouse.Books;

namespace Playhouse.Tests.Books.Bookmaking;

public class LzfWriterTests
{
    [Theory]
    [InlineData("")]
    [InlineData("ab")]
    [InlineData("a text of more than thirty-two letters, hardly any of which come twice: 0123456789")]
    [InlineData("snail, snail, snail and snail")]
    public void What_is_packed_comes_out_again(string text)
    {
        // Repetition makes long matches and longer input: the 29 letters about snails become
        // 8,700, while the empty text stays empty.
        var row = string.Concat(Enumerable.Repeat(text, 300));

        Assert.Equal(text, Encoding.ASCII.GetString(Lzf.Decompress(LzfWriter.Pack(Encoding.ASCII.GetBytes(text)))));
        Assert.Equal(row, Encoding.ASCII.GetString(Lzf.Decompress(LzfWriter.Pack(Encoding.ASCII.GetBytes(row)))));
    }
}
