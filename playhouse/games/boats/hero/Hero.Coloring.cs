using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

// In the garage he watches the stickers, and says what he thinks of them.
public sealed partial class Hero
{
    private HeroColoring Coloring => field ??= new HeroColoring(this, heroAnimation, _random);

    public void SetUpColoring()
    {
        Coloring.Begin();
        isUnderWater = false;
        ResetActivity();
    }

    public void ExitFromColoring()
    {
        Coloring.End();
        isUnderWater = false;
        ResetActivity();
    }

    /// <summary>His eyes follow it.</summary>
    public void EnableStalking(Transform target) => Coloring.Follow(target);

    public void DisableStalking() => Coloring.Forget();

    /// <summary>Nine times in ten he likes what he has followed.</summary>
    public void PlayAnimOnPaste() => Coloring.AnswerPaste();

    public void PlayOnPaintAnim() => Coloring.AnswerPaint();

    public void AnswerTap()
    {
        if (heroAnimation.Current.StateTag == "Idle")
            PlayAnimation("Hello");
    }

    public void ResetColoringTriggerParameters() => Coloring.ResetTriggers();
}
