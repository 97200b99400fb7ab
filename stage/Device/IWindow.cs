namespace Stage;

/// <summary>What the game asks of the window that it runs in.</summary>
public interface IWindow
{
    bool FullScreen { get; set; }

    /// <summary>Keeps the display from going dark while nobody touches anything.</summary>
    bool KeepsAwake { get; set; }

    /// <summary>Hands an address to the system's browser or mail program, as one argument. False when none takes it.</summary>
    bool OpenLink(string address);

    /// <summary>The text that was copied last, here or in another program.</summary>
    string Clipboard { get; set; }

    /// <summary>From now on keys make letters, with the help of the system's input method.</summary>
    /// <param name="place">Where in the picture they are written; what the system suggests stands beside it.</param>
    /// <param name="isPassword">The system neither suggests nor learns it.</param>
    void StartTextInput(Rect place, bool isPassword);

    void StopTextInput();
}
