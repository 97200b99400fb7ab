/*
 * Fills a HeroSound with lists of clips, one list for each mood, looked up by short names that All
 * completes: "wow-1" becomes "garage/raccoon-wow-1".
 */
namespace Playhouse.Games.Vehicles;

/// <summary>Which of the raccoon's sounds belong to which mood. Moods that sound alike share them.</summary>
public static class HeroMoodSounds
{
    public static HeroSound Make()
    {
        // Lists used by several moods are made once and shared as the same array. Replacing an
        // element through one mood would change the others too: joy, cheerful, like and glad2 are
        // one array.
        var wow = All("wow-1", "wow-2");
        // The third of these also stands alone as longJoy, in an array of its own.
        var joy = All("joy-1", "joy-2", "joy-3");
        var laugh = All("laugh-1", "laugh-2");
        var scare = All("scare-1", "scare-2");
        var hi = All("hi-1", "hi-2");
        var no = All("no");
        var jump = All("jump");
        var yawn = All("yawn");
        // Each call makes a new object with new arrays, so heroes given separate results share no
        // lists.
        return new HeroSound
        {
            wow = wow,
            joy = joy,
            longJoy = All("joy-3"),
            cheerful = joy,
            laught = laugh,
            scare = scare,
            fear = scare,
            stars = All("stun"),
            takeWing = jump,
            jump = jump,
            hi = hi,
            no = no,
            headshaking = All("shake"),
            sad = All("sad"),
            whistle = All("whistle"),
            yawn = yawn,
            boring = hi,
            cough = All("cough"),
            sneeze = All("sneeze"),
            eating = All("eat"),
            openMouth = wow,
            underwater = All("bubbles"),
            glasses = laugh,
            ought = wow,
            coloringWow = wow,
            like = joy,
            glad1 = laugh,
            glad2 = joy,
            dontLike = no,
            following = hi,
            coloringBoring = All("snore"),
        };
    }

    /// <param name="names">Without what all of the raccoon's sounds begin with.</param>
    public static SoundClip[] All(params string[] names) => [.. names.Select(name => Content.Sound($"garage/raccoon-{name}"))];
}
