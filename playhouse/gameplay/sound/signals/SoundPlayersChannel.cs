namespace Playhouse.Gameplay;

/// <summary>Stops players of named sounds from anywhere.</summary>
public sealed class SoundPlayersChannel : BaseChannel
{
    /// <summary>Carries a group's id, and stops all players whose latest sound is of that group.</summary>
    public sealed class StopSoundGroupSignal : ASignal<string>;

    /// <summary>Carries the name of a <see cref="MixGroup"/>, not its path, and stops all players that are heard through it.</summary>
    public sealed class StopSoundTrackSignal : ASignal<string>;
}
