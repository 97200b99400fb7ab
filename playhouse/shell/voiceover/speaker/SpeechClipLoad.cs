namespace Playhouse.Shell;

/// <summary>The alternative that was picked for a phrase. When its name states a pack, that pack is loaded and held.</summary>
internal sealed class SpeechClipLoad(string name)
{
    /// <summary>The load of the pack that the name states. Null for a plain name, which the scene's own packs have.</summary>
    public ContentLoad? Pack { get; } = name.Contains('/') ? Content.Load(name) : null;

    /// <summary>The recording, once the pack is there. Null when it is missing or damaged; the log tells which.</summary>
    public SoundClip? Clip => Pack is not { Failed: true } && Content.FindSound(name) is { Samples: > 0 } clip ? clip : null;

    /// <summary>A source that still plays the clip keeps it alive.</summary>
    public void Release() => Pack?.Release();
}
