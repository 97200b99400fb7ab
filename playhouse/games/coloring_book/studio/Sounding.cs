namespace Playhouse.Games.ColoringBook;

/// <summary>How one tool sounds.</summary>
internal sealed class Sounding
{
    internal PaintingSoundOfDrag paintingSoundOfDrag = null!;
    internal SoundClip? sound;
    internal bool isPlayOnTap;
    internal float volume = 1;

    public void ChangeToMySound()
    {
        paintingSoundOfDrag.Audio = sound;
        paintingSoundOfDrag.volume = volume;
        paintingSoundOfDrag.isPlayOnTap = isPlayOnTap;
    }
}
