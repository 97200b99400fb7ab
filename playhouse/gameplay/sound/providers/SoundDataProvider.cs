/*
 * Resolves a name in two steps: the identifier's group id picks a group of the library, then its
 * sound id picks an entry in one playlist of that group. AudioClipProviderAsync asks it for clip
 * names, and AudioSourceProvider for mix groups. A failed lookup throws KeyNotFoundException
 * instead of giving null.
 */
namespace Playhouse.Gameplay;

/// <summary>Finds sounds and tracks in a library.</summary>
public class SoundDataProvider : Component, ISoundDataProvider
{
    internal SoundLibrary _library = null!;

    public ISoundData Get(ISoundIdentifier identifier) => Find(identifier, GroupOf(identifier).GetDefaultPlayList());

    /// <summary>
    /// The default playlist steps in only for a language without its own: a localized playlist that
    /// lacks the sound throws.
    /// </summary>
    public ISoundData Get(ISoundIdentifier identifier, string countryCode) =>
        Find(identifier, GroupOf(identifier).GetPlayList(countryCode));

    public MixGroup GetAudioMixerGroup(string track)
    {
        var mixer = _library.GetAudioMixer();
        return track == "" ? mixer : mixer.Find(track) ?? throw new KeyNotFoundException(
            $"The mix \"{mixer.Path}\" has no track \"{track}\": make it with MixGroup.Add before the scene starts");
    }

    private SoundGroup GroupOf(ISoundIdentifier identifier) =>
        _library.GetSoundGroup(identifier.GetGroupId()) ?? throw new KeyNotFoundException(
            $"There is no sound group \"{identifier.GetGroupId()}\": add it to the library of the scene's audio kit");

    private static ISoundData Find(ISoundIdentifier identifier, SoundPlayList playList)
    {
        if (playList.GetSound(identifier.GetSoundId()) is { } sound)
            return sound;
        var language = playList.Localization == "" ? "" : $" in its playlist \"{playList.Localization}\"";
        throw new KeyNotFoundException($"The sound group \"{identifier.GetGroupId()}\" has no \"{identifier.GetSoundId()}\"{language}: "
            + "add it to the library of the scene's audio kit");
    }
}
