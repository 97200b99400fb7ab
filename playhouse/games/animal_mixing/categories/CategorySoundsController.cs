/*
 * Holds the sound sources that ObjectsController and DraggableObject play through the published
 * instance, and swaps the background clip on request.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The music of a sorting game, and its answers to a drop.</summary>
internal sealed class CategorySoundsController : SoleComponent<CategorySoundsController>
{
    internal SoundSource backGround = null!;
    internal SoundSource rightSound = null!;
    internal SoundSource wrongSound = null!;
    internal SoundSource lastSound = null!;

    private const float FadeTime = 0.3f;

    protected override void OnWake() => Publish();

    public void ChangeMusic(SoundClip clip)
    {
        backGround.Stop();
        backGround.Clip = clip;
        backGround.Play();
        // Rises from whatever volume the source has now; at 1 already, nothing fades.
        backGround.VolumeTo(1, FadeTime);
    }
}
