using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Holds references to objects of the sea that several components need.</summary>
public sealed class BoatSceneController : SoleComponent<BoatSceneController>
{
    /// <summary>Holds all loose things.</summary>
    internal Transform bouyContainer = null!;

    /// <summary>The end of the sky.</summary>
    internal Collider topCollider = null!;

    /// <summary>The button that leads out of the game.</summary>
    internal UiElement _homeBtn = null!;

    private const float HomeButtonDelay = 1;

    public List<SceneObject> seahorses { get; } = [];

    public List<SceneObject> fishes { get; } = [];

    protected override void OnWake()
    {
        Publish();
        _homeBtn.TakesPointers = false;
    }

    protected override void OnStart() => Delay(EnableHomeButton, HomeButtonDelay);

    public void EnableHomeButton() => _homeBtn.TakesPointers = true;

    /// <summary>Boats earn no stickers.</summary>
    public bool CanGiveFreeSticker() => false;
}
