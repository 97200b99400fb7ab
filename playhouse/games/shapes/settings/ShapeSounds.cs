namespace Playhouse.Games.Shapes;

/// <summary>The words that describe a shape.</summary>
public sealed class ShapeSounds : AssetSortedList<string, ShapeSound>
{
    /// <summary>Null without this word or this language.</summary>
    public SoundClip? GetClip(string soundId, string langId) => this[soundId]?.GetItem(langId)?.Clip;
}
