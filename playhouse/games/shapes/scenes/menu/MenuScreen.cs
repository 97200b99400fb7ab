using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>
/// The <see cref="MainMenuForm"/>: four houses for the child, in whose windows the games are played, and small buttons at the edge for
/// grown-ups.
/// </summary>
internal static class MenuScreen
{
    /// <summary>The size of a house with its roof, in pixels.</summary>
    private static readonly Vector2 _houseSize = (440, 577.5f);

    /// <summary>Seconds between the tap on a picture and its game.</summary>
    private const float Joy = 0.3f;

    private const float QuietSize = 120;

    /// <summary>The way from one of the quiet buttons to the next, in pixels.</summary>
    private const float QuietStep = 135;

    private static readonly (string Game, string Drawing, Vector2 At, Clip Story)[] _cards =
    [
        ($"{LevelType.Colors}", "game-colors", (-682, 36), GamePictureAnimations.Colors),
        ($"{LevelType.Sizes}", "game-sizes", (-228, 24), GamePictureAnimations.Sizes),
        ($"{LevelType.Names}", "game-names", (228, 36), GamePictureAnimations.Names),
        (GameManager.Extra, "game-extra", (682, 24), GamePictureAnimations.Extra),
    ];

    /// <summary>The middles of the pictures, in pixels from the middle of the screen.</summary>
    public static IEnumerable<Vector2> CardPlaces => _cards.Select(card => card.At);

    public static SceneObject Make()
    {
        var menu = new MainMenuForm
        {
            mGameManager = Configurations.Get<GameManager>(nameof(GameManager)),
            mVoiceMixer = ShapesMixer.Voice,
            mMusicMixer = ShapesMixer.Music,
        };
        var form = new SceneObject(MainMenuForm.TypeName, new Canvas(), menu, new SwitchedSounds());
        foreach (var (index, card) in _cards.Index())
            AddCard(form, menu, card.Game, card.Drawing, card.At, card.Story, delay: index * 0.08f);
        menu.mExtraGameView = AddBestScore(form);

        form.AddCornerButton("Home", "button-home", static () => BackToMenu.instance?.ToMenu());
        menu.mVoiceToggle = AddSwitch(form, "Sound", 0, menu.OnSoundToggleValueChanged);
        menu.mMusicToggle = AddSwitch(form, "Music", 1, menu.OnMusicToggleValueChanged);
        AddQuiet(form, "Settings", "button-settings", 2).Add(new Button()).Calls(menu.OnSettingsButton);
        if (AppSettings.CompanyPage != "")
            AddQuiet(form, "Company", "button-about", 3).Add(new Button()).Calls(() =>
                ParentalGatePopup.Ask()?.OnAccessGrantedAction(menu.OnCompanyButton));
        return form;
    }

    private static void AddCard(SceneObject form, MainMenuForm menu, string game, string drawing, Vector2 at, Clip story, float delay)
    {
        var figure = Content.Figure(drawing);
        figure.Add(new Animator(new AnimatorMachine { States = [new(story.Name, story)] }));
        figure.Add(AwardStar.Sparks());
        var card = form.Add($"{game} place", LayoutRect.At(Alignment.Center, at, _houseSize), new PopInOnEnable { _delay = delay })
            .Add(game, LayoutRect.Fill(), new FigureFrame { Figure = figure },
                new TouchReaction { _sound = Content.Sound("pop"), _movement = Movements.Squash });
        var opener = card.Add(new MainMenuButton { _menuForm = menu });
        var joy = Content.Sound("sparkle");
        card.Add(new Button()).Clicked.Add(() =>
        {
            // Two may be tapped at once. The next scene switches pointers on again.
            if (!Pointers.Enabled)
                return;
            Pointers.Enabled = false;
            figure.Get<ParticleEmitter>()!.Play();
            joy.PlayOnce(group: ShapesMixer.Voice);
            opener.Delay(() => opener.OnClick(card), Joy);
        });
    }

    /// <summary>Puts the best score before the endless game's house.</summary>
    private static ExtraGameView AddBestScore(SceneObject form)
    {
        var score = form.Add("Best score", LayoutRect.At(Alignment.Center, _cards[^1].At - (0, 330), (280, 120)),
            new FigureFrame { Figure = Content.Figure("best-score") },
            new TouchReaction { _sound = Content.Sound("coin"), _movement = Movements.Wobble });
        var text = score.Add("Text", LayoutRect.At(Alignment.Center, (46, -2), (136, 80)))
            .Add(new Label { MaxFontSize = 60, Color = Panels.Ink });
        return score.Add(new ExtraGameView { mScoreObject = score, mScoreText = text });
    }

    private static Toggle AddSwitch(SceneObject form, string name, int place, Action<bool> switched)
    {
        var picture = AddQuiet(form, name, $"button-{name.ToLowerInvariant()}", place);
        var toggle = picture.Add(new Toggle { Mark = picture.Find("on") });
        toggle.Switched.Add(switched);
        toggle.Switched.Add(static _ => PopupStyle.Click());
        return toggle;
    }

    /// <param name="place">Counted from the upper right corner.</param>
    private static SceneObject AddQuiet(SceneObject form, string name, string drawing, int place) =>
        form.Add(name, LayoutRect.At(Alignment.TopRight, (-30 - place * QuietStep, -30), (QuietSize, QuietSize)),
            new FigureFrame { Figure = Content.Figure(drawing) });
}
