namespace Playhouse.Gameplay;

/// <summary>Stops players of named sounds from anywhere.</summary>
public sealed class SoundPlayersChannel : BaseChannel
{
    /// <summary>With a group's id: to all whose latest sound is one of it.</summary>
    public sealed class StopSoundGroupSignal : ASignal<string>;

    /// <summary>With the own name of a <see cref="MixGroup"/>, not its path: to all that are heard through it.</summary>
    public sealed class StopSoundTrackSignal : ASignal<string>;
}
