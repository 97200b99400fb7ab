using System.Globalization;
using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// Whether it is day or night at the fair. The clock decides, unless the child has chosen the other one today.
/// </summary>
public sealed class NightModeController : SoleComponent<NightModeController>
{
    // From the first hour to the end of the second.
    private const int _dayStartHour = 8;
    private const int _nightStartHour = 20;

    private static readonly PerRun<SceneEvent<Mode>> _onModeChanged = new(static () => new());

    internal SoundSource? transitionSound;

    public enum Mode
    {
        night = -1,

        /// <summary>The clock decides.</summary>
        none = 0,
        day = 1,
    }

    public static IEventSource<Action<Mode>> OnModeChanged => _onModeChanged.Value;

    public Mode CurrentMode { get; private set; } = Mode.day;

    private static UserPreferences Remembered => UserPreferences.Instance;

    protected override void OnWake()
    {
        Publish();
        var detected = ThisDevice.LocalTime.Hour is >= _dayStartHour and <= _nightStartHour ? Mode.day : Mode.night;
        var chosen = TakeChoice(detected);
        SwitchTo(chosen == Mode.none ? detected : chosen, automatic: true);
    }

    protected override void OnDestroy() => Remembered.Save();

    /// <summary>Changes day into night or back, for the button.</summary>
    public void Toggle()
    {
        Remembered.TutorialStepsComplete = FairTutorialSteps.Switched;
        SwitchTo(GetOppositeMode(CurrentMode), automatic: false);
    }

    /// <param name="automatic">Not by the child: it isn't remembered.</param>
    public void SwitchTo(Mode mode, bool automatic)
    {
        if (mode == CurrentMode)
            return;
        transitionSound?.Play();
        CurrentMode = mode;
        if (!automatic)
            Remembered.ViewMode = (int)mode;
        _onModeChanged.Value.Raise(mode);
    }

    public static Mode GetOppositeMode(Mode mode) => mode == Mode.night ? Mode.day : Mode.night;

    /// <summary>
    /// What the child has chosen today, if it still differs from the clock. A choice that matches it, or an old one, is forgotten.
    /// </summary>
    private static Mode TakeChoice(Mode detected)
    {
        var chosen = (Mode)Remembered.ViewMode;
        if (chosen == Mode.none)
            return Mode.none;
        var isOld = WasChosenEarlier();
        if (isOld || chosen == detected)
            Remembered.ViewMode = (int)Mode.none;
        return isOld ? Mode.none : chosen;
    }

    /// <summary>Earlier versions wrote the date as the device's language has it.</summary>
    private static bool WasChosenEarlier() =>
        (DateTime.TryParseExact(Remembered.ViewModeLastChangeDate, "s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            || DateTime.TryParse(Remembered.ViewModeLastChangeDate, CultureInfo.CurrentCulture, out date))
        && ThisDevice.LocalTime.Date > date.Date;
}
