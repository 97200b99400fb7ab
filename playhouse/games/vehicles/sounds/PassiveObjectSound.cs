/*
 * Plays a clip from the category whose index the caller passes, at once or after that category's
 * delay. PlaySound checks the index and chooses the way; both ways end in Play, which picks the
 * output. A delayed request for another category replaces the one kept in _delayed.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>Gives sounds to the movements of a thing.</summary>
public sealed class PassiveObjectSound : Component
{
    /// <summary>Plays the sounds. Without one, they come from where the thing stands.</summary>
    internal SoundSource? audioSource;
    internal AudioClipCategory[] audioClipCategories = [];

    private DelayedCall? _delayed;
    private int _previousCategoryID;

    public bool isDelayRoutineLaunched => _delayed is { Pending: true };

    public void PlaySound(int categoryID)
    {
        if (categoryID < 0 || categoryID >= audioClipCategories.Length)
        {
            Log.Info($"No sounds have the number {categoryID}, for which a movement asks: {SceneObject.Name}");
            return;
        }
        // By reference, so that what TakeAudioClip changes in the category stays in the array.
        ref var category = ref audioClipCategories[categoryID];
        if (category.useDelay)
            PlayLater(category, categoryID);
        else
            Play(category.TakeAudioClip(), category.volume, category.maxDistance);
    }

    public void SetDelay(float time, SoundClip? clip, float volume, float maxDistance) =>
        _delayed = Delay(() => Play(clip, volume, maxDistance), time);

    /// <param name="category">A copy: in turn, it gives the same sound each time.</param>
    private void PlayLater(AudioClipCategory category, int id)
    {
        // Compared before the id is overwritten. Asking again for the waiting category neither
        // restarts its countdown nor adds a second sound.
        var isAskedAgain = isDelayRoutineLaunched && id == _previousCategoryID;
        _previousCategoryID = id;
        if (isAskedAgain)
            return;
        _delayed?.Cancel();
        SetDelay(category.delay, category.TakeAudioClip(), category.volume, category.maxDistance);
    }

    private void Play(SoundClip? clip, float volume, float maxDistance)
    {
        // A source of its own gets the clip alone; volume and maxDistance count only for the
        // shared player.
        if (audioSource != null)
            audioSource.PlayOnce(clip);
        else
            SoundsPlayer.instance?.PlaySoundOneShot(clip, Transform.Position, volume, maxDistance);
    }
}
