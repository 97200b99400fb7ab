namespace Stage;

/// <summary>What the game asks of the window that it runs in.</summary>
public interface IWindow
{
    bool FullScreen { get; set; }

    /// <summary>Keeps the display from going dark while nobody touches anything.</summary>
    bool KeepsAwake { get; set; }

    /// <summary>Hands an address to the system's browser or mail program, as one argument. False when none takes it.</summary>
    bool OpenLink(string address);
}
