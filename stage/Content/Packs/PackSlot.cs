namespace Stage;

/// <summary>A pack that someone has asked for.</summary>
internal sealed class PackSlot(string name, Task<LoadedPack> reading)
{
    public string Name => name;

    public Task<LoadedPack> Reading => reading;

    /// <summary>How many loads need it.</summary>
    public int Users { get; set; }

    public bool IsUnused => Users == 0 && IsDone;

    /// <summary>Null until it is there, and when it failed.</summary>
    public LoadedPack? Pack { get; private set; }

    /// <summary>The game's thread has taken what the worker made.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Takes what the worker has made; gives the error that it ended with, if any.</summary>
    public Exception? Take()
    {
        IsDone = true;
        if (reading.IsCompletedSuccessfully)
            Pack = reading.Result;
        return reading.Exception?.GetBaseException();
    }
}
