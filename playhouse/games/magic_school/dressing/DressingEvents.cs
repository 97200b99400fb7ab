using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>What happens to the one cloth that moves, which one that is, and who is being dressed.</summary>
public sealed class DressingEvents : ClothEvents<DressingEvents>
{
    internal DressingHeroesDataContainer _heroesDataContainer = null!;

    /// <summary>A drag or a tap has taken a cloth.</summary>
    public SceneEvent MoveStart { get; } = new();

    public SceneEvent MoveEnd { get; } = new();

    /// <summary>A cloth is let go, or has flown to the hero. <c>DropSuccess</c> or <c>DropFail</c> answers at once.</summary>
    public SceneEvent<(Vector3 Position, DraggableCloth Cloth)> DropClothAtPosition { get; } = new();

    public DressingHeroesDataContainer HeroesDataContainer => _heroesDataContainer;

    /// <summary>The one that is being dressed.</summary>
    public DressingHero? Hero => _heroesDataContainer.Hero;

    public DraggableCloth? CurrentMovingCloth => (DraggableCloth?)MovingCloth;

    public ClothName CurrentMovingClothName => CurrentMovingCloth?.ClothName ?? ClothName.None;

    public ClothType CurrentMovingClothType => CurrentMovingCloth?.ClothType ?? ClothType.None;

    public EmotionType CurrentMovingClothEmotion => CurrentMovingCloth?.Emotion ?? EmotionType.None;

    /// <summary>The first dressing room of this visit has been seen.</summary>
    public bool HasShownInitialCloth { get; set; }

    internal override SceneEvent DragStart => MoveStart;

    internal override SceneEvent DragEnd => MoveEnd;

    protected override void OnStart()
    {
        DropSuccess.Add(() => Signals.Get<SuccessClothSignal>().Dispatch(CurrentMovingClothType));
        ScenesManagerDressing.instance?.LoadSceneStart.Add(ForgetClothes);
    }

    public void SetDressingHero(DressingHero hero) => _heroesDataContainer.TrySetDressingHero(hero);

    internal override void StartTap()
    {
        MoveStart.Raise();
        base.StartTap();
    }

    internal override void EndTap()
    {
        MoveEnd.Raise();
        base.EndTap();
    }
}
