using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What the robot feels and says: it beeps for each piece, comes to life when it is whole, and is ticklish.</summary>
internal sealed class RobotReactions : Component, IPointerDown
{
    internal Animator _face = null!;
    internal Animator _chest = null!;
    internal SoundSource _beep = null!;
    internal SceneObject _shadows = null!;

    /// <summary>Semitones: up the scale, a step for each piece.</summary>
    private static readonly int[] _notes = [0, 2, 4, 5, 7, 12];

    private int _pieces;

    private Animator Limbs => Get<Animator>()!;

    public void OnPointerDown(PointerEvent pointer)
    {
        Laugh("robot-giggle");
        MoveIfIdle("giggle");
    }

    public void ReportPiece() => Delay(Beep, DragToZone.TimeTween);

    public void ReportMiss() => _face.Set("oh");

    public void ReportAttachment(string sound) => Delay(() =>
    {
        Laugh(sound);
        MoveIfIdle("proud");
    }, DragToZone.TimeTween);

    /// <summary>Wakes the robot as soon as the last piece has landed.</summary>
    public void ComeToLife() => Delay(() =>
    {
        _shadows.Active = false;
        _face.Set("On", true);
        _chest.Set("On", true);
        Limbs.Enabled = true;
        Limbs.Play("wake");
    }, DragToZone.TimeTween);

    public void AskForClothes()
    {
        if (ShowScene.instance!.CurrentPhase == PuzzlePhase.Dressing)
            SceneObject.GetAbove<Narrator>()!.SayNext(SpeechType.IntroductionEnd);
    }

    public void Laugh(string? sound = null)
    {
        _face.Set("glad");
        if (sound != null)
            Content.Sound(sound).PlayOnce();
    }

    public void FallApart()
    {
        CancelDelays();
        _pieces = 0;
        _shadows.Active = true;
    }

    private void Beep()
    {
        _beep.Pitch = Semitones.ToPitch(_notes[_pieces++ % _notes.Length]);
        _beep.Play();
        Laugh();
    }

    private void MoveIfIdle(string state)
    {
        if (Limbs.IsIn("idle"))
            Limbs.Play(state);
    }
}
