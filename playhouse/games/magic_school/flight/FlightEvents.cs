using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>What happens in a flight on the broom, and how much of the chosen food is caught.</summary>
[HookOrder(-10)]
public sealed class FlightEvents : SoleComponent<FlightEvents>
{
    private const float ScreenDelay = 0.5f;

    internal ScreenInternalID _foodScreen;
    internal float oneFoodScore = 0.1f;

    private int _caught;

    /// <summary>A finger steers from now on.</summary>
    public SceneEvent AreaTouchStart { get; } = new();

    /// <summary>In each frame in which a finger steers.</summary>
    public SceneEvent AreaTouchDown { get; } = new();

    public SceneEvent AreaTouchUp { get; } = new();

    /// <summary>With how far forward the raccoon is, from 0 to 1.</summary>
    public SceneEvent<float> ChangeAcceleratingObjectsSpeed { get; } = new();

    /// <summary>A food was chosen.</summary>
    public SceneEvent SelectItem { get; } = new();

    /// <summary>The progress bar has shown what it is for.</summary>
    public SceneEvent BarAnimationCompleted { get; } = new();

    /// <summary>The raccoon has flown in: the flight begins.</summary>
    public SceneEvent GameInitialized { get; } = new();

    /// <summary>The raccoon has flown off with all that it needs.</summary>
    public SceneEvent GameCompleted { get; } = new();

    /// <summary>Everything goes back to where it was before the flight.</summary>
    public SceneEvent ResetGame { get; } = new();

    /// <summary>The child wants to fly again.</summary>
    public SceneEvent ShowFoodScreen { get; } = new();

    public SceneEvent BarFilled { get; } = new();

    /// <summary>A piece of the track that was passed comes again in front.</summary>
    public SceneEvent ReplaceTrackPiece { get; } = new();

    public SceneEvent CollectItem { get; } = new();

    public SceneEvent HitObstacle { get; } = new();

    /// <summary>The raccoon has recovered.</summary>
    public SceneEvent HitObstacleCompleted { get; } = new();

    /// <summary>With how many were caught at once.</summary>
    public SceneEvent<int> ShowNumber { get; } = new();

    public SceneEvent<SkyColorGradient> UpdateSkyColor { get; } = new();

    /// <summary>With the food that was caught.</summary>
    public SceneEvent<Transform> PlayParticlesOnCollect { get; } = new();

    /// <summary>Without a name until the child has chosen.</summary>
    public Food currentFood { get; private set; } = new();

    public bool canSelectFood { get; set; } = true;

    /// <summary>1 when there is enough. Worked out from whole foods: ten tenths don't always add up to one.</summary>
    public float currentScore => _caught * oneFoodScore;

    public bool IsGameCompleted => currentScore >= 1;

    /// <summary>From the raccoon's arrival until it has enough. Only then can it be steered.</summary>
    public bool IsFlying { get; private set; }

    protected override void OnWake()
    {
        Publish();
        // Before all others, who ask for it when they hear of these.
        GameInitialized.Add(() => IsFlying = true);
        BarFilled.Add(() => IsFlying = false);
        ResetGame.Add(() => IsFlying = false);
    }

    protected override void OnStart()
    {
        ShowScreen();
        ListenUntilDestroyed(ShowFoodScreen, ShowFlightMenuPopup);
        canSelectFood = true;
    }

    public void ShowScreen() => _foodScreen.Show();

    public void ShowFlightMenuPopup() => Delay(ShowScreen, ScreenDelay);

    public void ResetScore() => _caught = 0;

    public void UpdateScore(int numberOfItemsCollected) => _caught += numberOfItemsCollected;

    public void SetCurrentObject(Food food) => currentFood = food;

    /// <summary>The collider is the raccoon's. Once that has enough, it neither catches food nor hits obstacles.</summary>
    internal bool CanMeet(Collider other) => other.SceneObject.Tag == ConstantsMagicSchool.tagPlayer && !IsGameCompleted;
}
