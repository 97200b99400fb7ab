using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>What happens to the one cloth that moves, which one that is, and who is being dressed.</summary>
public sealed class DressingEvents : SoleComponent<DressingEvents>
{
    internal DressingHeroesDataContainer _heroesDataContainer = null!;

    /// <summary>By a drag or by a tap.</summary>
    public SceneEvent MoveStart { get; } = new();

    /// <summary>It comes in each frame.</summary>
    public SceneEvent Move { get; } = new();

    public SceneEvent MoveEnd { get; } = new();

    /// <summary>The cloth that moves was worn until now.</summary>
    public SceneEvent MoveStartAppliedObject { get; } = new();

    public SceneEvent MoveTapStart { get; } = new();

    public SceneEvent MoveTapEnd { get; } = new();

    /// <summary>A cloth is let go, or has flown to the hero. <see cref="DropSuccess"/> or <see cref="DropFail"/> answers at once.</summary>
    public SceneEvent<(Vector3 Position, DraggableCloth Cloth)> DropClothAtPosition { get; } = new();

    public SceneEvent DropSuccess { get; } = new();

    public SceneEvent DropFail { get; } = new();

    /// <summary>A cloth is back in its row.</summary>
    public SceneEvent ReturnObject { get; } = new();

    /// <summary>A row has turned, and nothing of it is in a hand.</summary>
    public SceneEvent ScrollMoveEnd { get; } = new();

    public DressingHeroesDataContainer HeroesDataContainer => _heroesDataContainer;

    /// <summary>The one that is being dressed.</summary>
    public DressingHero? Hero => _heroesDataContainer.Hero;

    public DraggableCloth? CurrentMovingCloth { get; private set; }

    public ClothName CurrentMovingClothName { get; private set; }

    public ClothType CurrentMovingClothType { get; private set; }

    public EmotionType CurrentMovingClothEmotion { get; private set; }

    /// <summary>The first dressing room of this visit has been seen.</summary>
    public bool HasShownInitialCloth { get; set; }

    protected override void OnWake() => Publish();

    public void SetCurrentMovingCloth(DraggableCloth cloth)
    {
        CurrentMovingCloth = cloth;
        CurrentMovingClothName = cloth.ClothName;
        CurrentMovingClothType = cloth.ClothType;
        CurrentMovingClothEmotion = cloth.Emotion;
    }

    public void ResetCurrentMovingCloth()
    {
        CurrentMovingCloth = null;
        CurrentMovingClothName = ClothName.None;
        CurrentMovingClothType = ClothType.None;
        CurrentMovingClothEmotion = EmotionType.None;
    }

    public void SetDressingHero(DressingHero hero) => _heroesDataContainer.TrySetDressingHero(hero);
}
