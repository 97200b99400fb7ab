using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Celebrates each cloth that the raccoon puts on. One that is dragged off it and let go vanishes in stars.</summary>
internal sealed class WardrobeCelebration : Component
{
    internal TouchReaction[] _admirers = [];

    private DressingEvents _events = null!;

    protected override void OnStart()
    {
        _events = DressingEvents.instance!;
        ListenUntilDestroyed(_events.DropSuccess, Praise);
        ListenUntilDestroyed(_events.DropFail, SendBack);
    }

    private void Praise()
    {
        WardrobeSounds.Play("cloth-on");
        SceneObject.BurstStars(HeroDressing.instance!.GetSlotByType(_events.currentMovingClothType)!.Transform.Position);
        foreach (var admirer in _admirers)
            admirer.Get<ClipPlayer>()!.Play(admirer._movement!);
    }

    private void SendBack()
    {
        if (_events.currentMovingCloth is not { WasApplied: true } cloth)
            return;
        Content.Sound("shared/vanish").PlayOnce();
        SceneObject.BurstStars(cloth.Transform.Position);
    }
}
