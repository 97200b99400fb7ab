using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>What stays while the game's two screens come and go: the row of pictures, and the studio.</summary>
internal sealed class ColoringByTaskScene(string firstScreen) : SceneDefinition
{
    private const int CurtainOrder = 250;

    /// <summary>Seconds in which the sounds of a screen die away behind the curtain.</summary>
    private const float SoundFadeTime = 0.1f;

    private static readonly string[] _tunes = ["by-task-1", "by-task-2", "by-task-3"];
    private static readonly Color _paper = Color.Parse("#fff6e3");

    /// <summary>None: each screen brings its own.</summary>
    protected override IReadOnlyList<string> ArtFolders => [];

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = _paper });
        root.AddAudioKit([.. StudioVoice.Sounds, ("tunes", [.. _tunes])]);
        AddMusic(root);

        var request = new AssetReferenceDispatcher();
        var transition = new ScreenTransition { _request = request };
        transition._cover = root.Add("Curtain", new Canvas { Order = CurtainOrder }, request, transition)
            .Add("Cover", LayoutRect.Fill(), new Image { Color = _paper }).Add(new UiGroup());

        var waiter = new TaskOperationHolder { _delay = 0.1f };
        var loader = new LoadContentScene { _taskWaiter = waiter };
        var frame = root.Add(GameFrame.Make());
        var home = frame.GetBelow<HomeButton>()!;
        // A picture on its way would uncover itself, and speak, before the menu is there.
        home.Clicked.Add(loader.CancelLoading);
        home.Clicked.Add(loader.Unload);
        var back = GameFrame.AddBack(frame, () => transition.LeadTo(PictureStrip.Key),
            canGoBack: () => transition.Destination != PictureStrip.Key).SceneObject;
        // The fanfare and a picture's call would sound on over the next screen.
        loader._beginLoading.Add(static () => SoundClip.FadeOutOneShots(SoundFadeTime));
        loader._completeLoading.Add(_ => Open());
        loader._failLoading.Add(() =>
        {
            // The strip follows the screen that doesn't come. Without a strip the way home is left.
            transition.LeadTo(PictureStrip.Key);
            Open();
        });
        root.Add("Screens", waiter, loader, new FirstScreen { _transition = transition, _key = firstScreen });

        void Open()
        {
            home.SceneObject.Active = loader.Current == PictureStrip.Key;
            back.Active = !home.SceneObject.Active;
            transition.Open();
            Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
        }
    }

    /// <summary>Adds the music, which begins with another tune at each visit.</summary>
    private static void AddMusic(SceneObject root)
    {
        var music = root.Add("Music");
        var order = music.Add(new SequenceRandomizerFromPrefs { _prefsName = "coloring_by_task_tunes" });
        var tunes = music.Add(new ProxyLoopedSequencedSoundPlayer
        {
            _sequenced = music.Add(new LoopedSequencedSoundPlayer { _track = Music.Tunes.Name }),
            _sounds = music.AddSoundSequence([.. _tunes.Select(static tune => new SequenceSoundItem("tunes", tune))]),
            _randomizer = order,
        });
        var start = music.Add(new StartEventDispatcher());
        start._started.Add(order.Initialize);
        start._started.Add(tunes.Initialize);
        start._started.Add(tunes.PlayByProvider);
    }
}
