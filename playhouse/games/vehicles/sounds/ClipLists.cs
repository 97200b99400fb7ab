namespace Playhouse.Games.Vehicles;

internal static class ClipLists
{
    /// <summary>Takes the next clip; after the last one comes the first.</summary>
    public static SoundClip? TakeNext(this SoundClip?[] clips, ref int counter)
    {
        var clip = clips[counter];
        counter = (counter + 1) % clips.Length;
        return clip;
    }
}
