using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

// In the garage he watches the stickers, and says what he thinks of them.
public sealed partial class HeroPlanes
{
    /// <summary>Where paint tickles him, in his own units.</summary>
    internal Vector2 _headPlace;
    internal float _headRadius;

    private static readonly NameId _likeChoice = "Random";

    private HeroPlanesStalkingEyes? stalkingEyes;

    private HeroColoring Coloring =>
        field ??= new HeroColoring(this, heroAnimator, _likeChoice) { HeadPlace = _headPlace, HeadRadius = _headRadius };

    public bool IsInColoring() => Coloring.IsOn;

    public void SetUpColoring()
    {
        SetHeroSortingOrder();
        Coloring.Begin();
    }

    public void ExitFromColoring() => Coloring.End();

    /// <summary>Answers a sticker that was stuck on the plane. Nine times in ten he likes it.</summary>
    public void PlayAnimOnPaste() => Coloring.AnswerPaste();

    public void PlayOnPaintAnim() => Coloring.AnswerPaint();

    public void AnswerTap() => PlayHelloAnimation();

    public void EnableStalkingColoring(Transform target) => Coloring.Follow(target);

    public void DisableStalkingColoring() => Coloring.Forget();

    public void ResetColoringTriggerParameters() => Coloring.ResetTriggers();

    /// <summary>Lets his eyes follow a thing, wherever he is.</summary>
    public void EnableStalking(Transform? target)
    {
        if (stalkingEyes == null || target == null)
            return;
        stalkingEyes.Enabled = true;
        stalkingEyes.SetTarget(target);
        stalkingEyes.EnableStalking();
    }

    public void DisableStalking()
    {
        if (stalkingEyes == null)
            return;
        stalkingEyes.DisableStalking();
        stalkingEyes.SetTarget(null);
        stalkingEyes.ResetEyes();
        stalkingEyes.Enabled = false;
    }
}
