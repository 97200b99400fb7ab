namespace Playhouse.Shell;

/// <summary>A sticker on the board, as it is saved: by the names of its class and its fields.</summary>
public sealed class StickerModel
{
    public string id = "";

    /// <summary>The number of its picture, from 1.</summary>
    public string lastUniqueNumber = "";

    /// <summary>What its object was called when it was pasted.</summary>
    public string key = "";

    public float localPositionX;
    public float localPositionY;
}
