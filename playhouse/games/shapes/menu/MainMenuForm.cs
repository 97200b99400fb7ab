/*
 * Starts the chosen game, switches voice and music, and keeps count of the moments for a rating.
 * The services are held from expose to dispose. Each time the form gets on top it redraws its
 * state and the best score, and checks the rating milestones. The sound toggles have no state of
 * their own to save here: a change goes to the mixer, and the toggle is then set from the mixer's
 * volume.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The menu of the four games.</summary>
public sealed class MainMenuForm : Form
{
    public const string TypeName = "MainMenu";

    /// <summary>
    /// Must stay in rising order, since the search stops at the first milestone that is not yet
    /// noted.
    /// </summary>
    private static readonly (StatisticKey Milestone, int Starts)[] _milestones =
        [(StatisticKey.ThirdRating, 3), (StatisticKey.EightRating, 8), (StatisticKey.SixteenRating, 16)];

    internal GameManager? mGameManager;
    internal ExtraGameView? mExtraGameView;
    internal MixGroup? mVoiceMixer;
    internal MixGroup? mMusicMixer;
    internal Toggle? mVoiceToggle;
    internal Toggle? mMusicToggle;

    private StatisticManager? _statisticManager;
    private RatingManager? _ratingManager;
    private Config? _config;
    private Prefs.Data? _userPreferences;

    /// <summary>The hand of the scene behind, which would point through whatever lies over the menu.</summary>
    private PressHint? _hint;

    protected override void OnExpose()
    {
        base.OnExpose();
        _statisticManager = IoC.Resolve<StatisticManager>();
        _ratingManager = IoC.Resolve<RatingManager>();
        _config = IoC.Resolve<Config>();
        _userPreferences = IoC.Resolve<Prefs.Data>();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _statisticManager = null;
        _ratingManager = null;
        _config = null;
        _userPreferences = null;
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        _hint = Scenes.Find<PressHint>();
        Redraw();
        Pointers.Enabled = true;
    }

    public override void GotTop()
    {
        base.GotTop();
        // Paired with LostTop, so that the hand works only while nothing covers the menu.
        _hint.Alive()?.Enabled = true;
        InvalidateState();
        mExtraGameView?.Redraw();
        UpdateRatingStatistic();
    }

    public override void LostTop()
    {
        base.LostTop();
        _hint.Alive()?.Enabled = false;
    }

    protected override void OnUpdateState()
    {
        base.OnUpdateState();
        UpdateSoundToggle();
        UpdateMusicToggle();
    }

    /// <param name="button">Its name is the game's.</param>
    public void OnGameButton(SceneObject button)
    {
        if (mGameManager == null)
            return;
        // A game with no stored level, or with 0, starts at level 1.
        mGameManager.LevelId = Math.Max(1, _userPreferences?.Get(button.Name, 0) ?? 0);
        mGameManager.StartGame(button.Name);
    }

    public void OnSettingsButton() => ParentalGatePopup.Show(SettingsPopup.TypeName);

    public void OnCompanyButton()
    {
        if (_config != null)
            Links.OpenPage(_config.CompanyUrl);
    }

    public void OnSoundToggleValueChanged(bool isOn)
    {
        // The new state is read from the toggle itself; isOn is not used.
        Switch(mVoiceMixer, mVoiceToggle, ShapesMixer.VoiceOn);
        UpdateSoundToggle();
    }

    public void OnMusicToggleValueChanged(bool isOn)
    {
        Switch(mMusicMixer, mMusicToggle, ShapesMixer.MusicOn);
        UpdateMusicToggle();
    }

    public void UpdateSoundToggle() => Show(mVoiceMixer, mVoiceToggle);

    public void UpdateMusicToggle() => Show(mMusicMixer, mMusicToggle);

    /// <summary>Notes the third, eighth and sixteenth start, at which the game may ask for a rating.</summary>
    /// <returns>Whether this was one of them.</returns>
    public bool UpdateRatingStatistic()
    {
        // The conditions run from left to right, and a missing service ends the check with false.
        // Nothing is noted while offline, so a milestone reached then is noted at a later call.
        if (_statisticManager is not { IsMiniGameWasRun: true, IsShowedRate: false } statistics
            || _ratingManager is not { WasRatingRequested: false }
            || InternetChecker.Instance?.IsInternetAvailable() != true
            || statistics.GetValue(StatisticKey.Rate) != 0
            || NextMilestone(statistics) is not { } milestone)
            return false;
        // The raised value marks the milestone as used, and NextMilestone passes over it from then
        // on.
        statistics.IncValue(milestone);
        statistics.Save();
        return true;
    }

    /// <summary>Nothing: a rating is offered in the settings.</summary>
    public void OnRatingButton() { }

    /// <inheritdoc cref="OnRatingButton"/>
    public void UpdateRatingStar() { }

    /// <inheritdoc cref="OnRatingButton"/>
    public void ShowRateButton() { }

    private static StatisticKey? NextMilestone(StatisticManager statistics)
    {
        // Only the first unused milestone is weighed, so one call notes one at most. With 9 starts
        // and none noted, this call gives ThirdRating and the next EightRating; after that 9 is
        // below 16, and the result is null.
        foreach (var (milestone, starts) in _milestones)
            if (statistics.GetValue(milestone) == 0)
                return statistics.GetValue(StatisticKey.Start) >= starts ? milestone : null;
        return null;
    }

    /// <summary>
    /// A missing toggle counts as on.
    /// </summary>
    private static void Switch(MixGroup? mixer, Toggle? toggle, float on) =>
        mixer?.SetParameter(ShapesMixer.Volume, toggle?.IsOn != false ? on : MixGroup.Silence);

    private static void Show(MixGroup? mixer, Toggle? toggle)
    {
        // Stays 0 when there is no mixer, and the toggle is then set by comparing 0 with Silence.
        var volume = 0f;
        mixer?.TryGetParameter(ShapesMixer.Volume, out volume);
        toggle?.SetQuietly(volume > MixGroup.Silence);
    }
}
