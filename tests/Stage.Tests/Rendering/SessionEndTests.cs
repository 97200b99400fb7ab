using System.Runtime.InteropServices;

namespace Stage.Tests;

[Collection(nameof(WindowTests))]
public sealed class SessionEndTests
{
    private const uint EndSession = 0x16;

    [Fact]
    public void Everything_is_saved_before_Windows_gets_its_answer()
    {
        Assert.SkipUnless(OperatingSystem.IsWindows(), "Other systems ask programs by signals");
        var title = $"{Guid.NewGuid()}";
        using var window = new SdlWindow(new WindowOptions { Title = title, Offscreen = true });
        var saved = 0;

        using (window.OnSessionEnd(() => saved++))
        {
            Tell(isEnding: 0);
            Assert.Equal(0, saved);
            Tell(isEnding: 1);
            Assert.Equal(1, saved);
        }
        Tell(isEnding: 1);
        Assert.Equal(1, saved);

        void Tell(nint isEnding) => SendMessage(FindWindow(null, title), EndSession, isEnding, 0);
    }

    [DllImport("user32", EntryPoint = "FindWindowW", CharSet = CharSet.Unicode)]
    private static extern nint FindWindow(string? kind, string title);

    [DllImport("user32", EntryPoint = "SendMessageW")]
    private static extern nint SendMessage(nint window, uint message, nint first, nint second);
}
