using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>What the room makes of clothes that are put on, or fall down.</summary>
internal sealed class DressingCelebration : Component
{
    internal Bulbs _bulbs = null!;
    internal Chameleon _chameleon = null!;

    private DressingEvents _events = null!;

    protected override void OnStart()
    {
        _events = DressingEvents.instance!;
        ListenUntilDestroyed(_events.DropSuccess, Celebrate);
        ListenUntilDestroyed(_events.DropFail, Fall);
    }

    private void Celebrate()
    {
        DressingRoom.Play("cloth-on");
        _bulbs.Ripple();
        SceneObject.BurstStars(_events.Hero!.GetSlotByType(_events.CurrentMovingClothType)!.Transform.Position);
        if (_events.CurrentMovingClothType == ClothType.BodyCostume)
            _chameleon.TakeOn(CostumeColors.Of($"{_events.CurrentMovingClothName}").BodyBottom);
    }

    /// <summary>What comes from its ring flies back there instead.</summary>
    private void Fall()
    {
        if (_events.CurrentMovingCloth!.WasApplied)
            DressingRoom.Play("cloth-falls");
    }
}
