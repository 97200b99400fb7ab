namespace Playhouse.Gameplay;

/// <summary>Knows what belongs to a name. What it doesn't know is an error.</summary>
public interface ISoundDataProvider
{
    ISoundData Get(ISoundIdentifier identifier);

    /// <summary>The sound as this language has it.</summary>
    ISoundData Get(ISoundIdentifier identifier, string countryCode);

    /// <param name="track">A group's name, or the end of its path; empty for the whole mix.</param>
    MixGroup GetAudioMixerGroup(string track);
}
