using System.Globalization;
using System.Text;

namespace Playhouse.Tests;

public sealed class StartFailureTests
{
    [Theory]
    [InlineData("de-AT", "braucht eine Grafikkarte mit OpenGL 3.3")]
    [InlineData("en-US", "needs a graphics card with OpenGL 3.3")]
    [InlineData("fr-FR", "needs a graphics card with OpenGL 3.3")]
    public void Parents_read_in_their_language_what_the_computer_lacks(string system, string need)
    {
        var notice = StartFailure.NoticeIn(new CultureInfo(system));
        Assert.Contains(need, notice);
        Assert.True(Ascii.IsValid(notice), "The simplest message windows end a line at its first special letter");
    }
}
