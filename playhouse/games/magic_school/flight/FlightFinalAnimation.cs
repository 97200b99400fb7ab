namespace Playhouse.Games.MagicSchool;

/// <summary>The end of a flight: the chosen food is celebrated, stored, and counted by the panel.</summary>
public sealed class FlightFinalAnimation : Component
{
    private const float CelebrationSeconds = 5.5f;
    private const float WaySeconds = 0.6f;
    private const float CountedSeconds = 0.5f;

    /// <summary>Switched on for the celebration.</summary>
    internal SceneObject _finalAnimationObject = null!;

    /// <summary>One for each food; only the chosen one is switched on.</summary>
    internal FoodAnimationItem[] _foodAnimationItems = [];
    internal readonly SceneEvent StartFinalAnimation = new();

    /// <summary>The panel is there: the food has <see cref="WaySeconds"/> to get to its middle.</summary>
    internal readonly SceneEvent MoveFoodToScroll = new();

    /// <summary>All is over, and the panel goes: the moment for the button that plays again.</summary>
    internal readonly SceneEvent _counted = new();

    private FlightEvents _flightEvents = null!;

    private EarnedElement _earned;

    protected override void OnStart()
    {
        StopAnimation();
        _flightEvents = FlightEvents.instance!;
        ListenUntilDestroyed(_flightEvents.SelectItem, SetupFinalAnimation);
        ListenUntilDestroyed(_flightEvents.GameCompleted, StartAnimation);
        ListenUntilDestroyed(_flightEvents.GameInitialized, StopAnimation);
        ListenUntilDestroyed(_flightEvents.ResetGame, StopAnimation);
        ListenUntilDestroyed(_flightEvents.ShowFoodScreen, StopAnimation);
    }

    public void SetupFinalAnimation()
    {
        foreach (var item in _foodAnimationItems)
            item.food.Active = item.foodName == _flightEvents.currentFood.name;
    }

    public void StartAnimation()
    {
        StartFinalAnimation.Raise();
        _finalAnimationObject.Active = true;
        AddFoodCountToData();
        Delay(ShowScrollPanel, CelebrationSeconds);
    }

    /// <summary>What is counted is counted to its end.</summary>
    public void StopAnimation() => _finalAnimationObject.Active = false;

    public void AddFoodCountToData()
    {
        _earned = new(GetCurrentFoodUniqueName());
        _earned.Store();
    }

    public void ShowScrollPanel()
    {
        _earned.ShowInPanel();
        MoveFoodToScroll.Raise();
        Delay(AddFoodCount, WaySeconds);
    }

    public void AddFoodCount()
    {
        _earned.Count();
        Delay(DelayedFinalEffects, CountedSeconds);
    }

    public void DelayedFinalEffects()
    {
        EarnedElement.HidePanel();
        _counted.Raise();
    }

    public string GetCurrentFoodUniqueName() => new EarnedElement(GameType.Food, _flightEvents.currentFood.name).UniqueName;
}
