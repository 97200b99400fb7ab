namespace Stage.Tests;

/// <summary>Notes what the game asks of the system.</summary>
internal sealed class TestWindow : IWindow
{
    /// <summary>The address that was opened last.</summary>
    public string? Opened { get; private set; }

    public int OpenedCount { get; private set; }

    /// <summary>"text" or "password" while letters are typed, else null.</summary>
    public string? Typing { get; private set; }

    public bool FullScreen { get; set; }
    public bool KeepsAwake { get; set; }
    public string Clipboard { get; set; } = "";

    public bool OpenLink(string address)
    {
        Opened = address;
        OpenedCount++;
        return true;
    }

    public void StartTextInput(Rect place, bool isPassword) => Typing = isPassword ? "password" : "text";

    public void StopTextInput() => Typing = null;
}
