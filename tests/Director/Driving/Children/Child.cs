using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;
using Page = Playhouse.Books.Scene;
using Player = Playhouse.Books.Player;

namespace Director;

/// <summary>
/// A child who knows nothing but what it is shown: by the hand, or by things that hop. It tells when it gets no further.
/// </summary>
internal abstract class Child(Driver driver, int seed)
{
    protected const float Glance = 2 * HostClock.SteadyFrame;

    /// <summary>Whoever does the same thing so often in a row is caught.</summary>
    private const int MostAlike = 12;

    /// <summary>In units.</summary>
    private const float Travel = 20;

    /// <summary>Seconds after which a finger is tired.</summary>
    private const float LongestHold = 30;

    /// <summary>Whoever comes back to a book's first page after so many others, or after all of them, has read it.</summary>
    private const int PagesOfBook = 5;

    /// <summary>The line that is said at the end of a game.</summary>
    private const string Cheer = "praise-hooray";

    private readonly Invitations _invitations = new();
    private readonly List<string> _pages = [];

    /// <summary>Those of the book.</summary>
    private readonly HashSet<Page> _gamesWon = [];
    private (string Scene, string? Template) _entered;
    private string _entryPoint = "";
    private Press? _latest;
    private int _alike;
    private float _idle;

    /// <summary>Where the camera was when the child last noticed that it travels.</summary>
    private Vector2? _view;
    private string _place = "";
    private bool _isCelebrating;
    private bool _isCheered;
    private bool _isPictured;

    /// <summary>The text of a book's page was still read when the child last looked.</summary>
    private bool _isListening;

    /// <summary>What it did, a line each.</summary>
    public List<string> Deeds { get; } = [];

    /// <summary>Why it got no further. Null while all is well.</summary>
    public string? Trouble { get; private set; }

    /// <summary>Hears of each deed as it is done.</summary>
    public Action<string> Told { get; init; } = static _ => { };

    protected Driver Driver { get; } = driver;

    protected Random Luck { get; } = new(seed);

    protected HandWatch Watch { get; } = new();

    protected Surroundings Surroundings { get; } = new();

    /// <summary>Seconds without anything to do, after which a child goes away.</summary>
    protected virtual float Patience => 45;

    /// <summary>Whoever wins something again and again needs nobody to show what to do.</summary>
    protected virtual bool IsContent => Surroundings.Games.Exists(static game => Clock.Time - game.ProgressTime < Glance);

    /// <summary>It goes only where it is shown to, so a book has to read each page to its end before.</summary>
    protected virtual bool IsLed => true;

    /// <summary>How often it has won and played again, or read a book to its end.</summary>
    public int Wins { get; private set; }

    /// <summary>Something went on since it began to play: it came farther, did something right, or was shown something else.</summary>
    public bool HasGotOn { get; private set; }

    /// <summary>Where a game that was won can be played again.</summary>
    private Vector2? ReplayButton => _isCelebrating && Scenes.Find("Replay") is { ActiveInTree: true } button ? Place.Of(button) : null;

    /// <summary>The scene, and the page of the book that is open in it.</summary>
    private string WhereItIs
    {
        get
        {
            var entered = (Scenes.Active.Entry.Key, GlobalSceneManager.Instance.LoadableAsset?.Key);
            if (_entered != entered)
                (_entered, _entryPoint) = (entered, EntryPoints.Current);
            return Player.instance is { CurrentScene: { } page } player
                ? $"{_entryPoint}, page {(player.CurrentPopup ?? page).SceneObject.Name}"
                : _entryPoint;
        }
    }

    /// <returns>False when it got no further, as <see cref="Trouble"/> tells.</returns>
    public bool Play(float seconds, Func<bool>? until = null)
    {
        for (var end = Clock.UnscaledTime + seconds; Clock.UnscaledTime < end && until?.Invoke() != true && Trouble == null;)
        {
            Wait(Glance);
            if (Driver.IsCovered)
            {
                _idle = 0;
                continue;
            }
            if (_place != WhereItIs)
            {
                if (_isListening && IsLed)
                    Trouble = $"led away while the text is read, from {_place}";
                if (_place != "")
                    GetOn();
                _place = WhereItIs;
                Note($"comes to {_place}");
                CountPage();
                ForgetAll();
            }
            _isListening = Player.instance is { CurrentPopup: null, CurrentScene.IsBeingRead: true };
            if (Player.instance?.CurrentPopup is { popup.IsWon: true } game)
                _gamesWon.Add(game);
            NoticePassingCelebration();
            NoticeCheer();
            NoticePhoto();
            if (ReplayButton is { } replay)
            {
                Win("has won, and plays again");
                Driver.Tap(replay);
                ForgetAll();
                Wait(1);
            }
            else if (!Act() && Watch.Hand == null && _invitations.Find(Surroundings) is { } thing)
            {
                Note("touches what hops");
                Do(Press.At(thing));
                Rest();
            }
            if (_idle > Patience)
                Trouble = $"nothing shows what to do, for {Patience} s, in {_place}";
            if (Watch.HasSeenTwo)
                Trouble = $"two hands at once, in {_place}";
        }
        return Trouble == null;
    }

    /// <summary>One without a button ends by itself, and the game plays on.</summary>
    private void NoticePassingCelebration()
    {
        var (celebrated, isShown) = (_isCelebrating, Surroundings.Celebrations.Exists(static celebration => celebration.IsShown));
        _isCelebrating = isShown;
        if (celebrated || !isShown || Scenes.Find<SwitchSceneComplete>() is { resetButton: not null })
            return;
        Win("has won, and plays on");
    }

    /// <summary>Games without a celebration of the kit have the narrator's cheer at their end.</summary>
    private void NoticeCheer()
    {
        var (cheered, isHeard) = (_isCheered, Surroundings.Sounds.Exists(static source =>
            source is { IsPlaying: true, Clip.Name: var line } && line.StartsWith(Cheer, StringComparison.Ordinal)));
        _isCheered = isHeard;
        if (cheered || !isHeard || Scenes.Find<Celebration>(Search.All) != null)
            return;
        Win("has won");
    }

    /// <summary>A trip with a vehicle ends with a photo of it.</summary>
    private void NoticePhoto()
    {
        var (pictured, isShown) = (_isPictured, Scenes.Find("Trip photo") is { ActiveInTree: true });
        _isPictured = isShown;
        if (pictured || !isShown)
            return;
        Win("has its photo");
    }

    private void Win(string how)
    {
        Wins++;
        Note(how);
        GetOn();
    }

    private void GetOn() => (_idle, HasGotOn) = (0, true);

    /// <summary>Does what the hand has shown, in the child's own way. False if it has nothing to do.</summary>
    protected abstract bool Act();

    /// <summary>Looks at the hand meanwhile.</summary>
    protected void Wait(float seconds)
    {
        for (var left = seconds; left > 0; left -= Glance)
        {
            Driver.Play(Glance);
            Surroundings.Look();
            Watch.Look(Surroundings, Glance);
            _idle += Glance;
            NoticeTravel();
            if (IsContent)
                GetOn();
        }
    }

    /// <summary>Whoever gets along isn't caught, though every press is like the one before.</summary>
    private void NoticeTravel()
    {
        if (Camera.Main is not { Transform.Position: var view } || Vector2.Distance(_view ??= view, view) < Travel)
            return;
        _view = view;
        _alike = 0;
        GetOn();
    }

    /// <summary>Has done something, and looks what comes of it.</summary>
    protected void Rest()
    {
        Watch.Forget();
        _invitations.Forget();
        _idle = 0;
        Wait(0.5f);
    }

    protected void Do(Press press)
    {
        Note($"{press}");
        Count(press);
        Driver.Press(press.Start);
        foreach (var (point, seconds) in press.Way)
            Driver.Move(point, seconds: seconds);
        if (press.IsHeld)
            HoldWithHand();
        Driver.Release();
    }

    /// <summary>As long as the hand keeps its finger down, so does the child.</summary>
    private void HoldWithHand()
    {
        Wait(Glance);
        for (var end = Clock.UnscaledTime + LongestHold; Watch.Hand is { IsDown: true } && Clock.UnscaledTime < end;)
            Wait(Glance);
    }

    protected void Note(string deed)
    {
        Deeds.Add($"{Clock.UnscaledTime,6:0.0}  {deed}");
        Told(Deeds[^1]);
    }

    /// <summary>Notices when the same is shown or done too often.</summary>
    protected void Count(Press press)
    {
        var isAlike = _latest?.IsLike(press);
        // What was shown before is done.
        if (isAlike == false)
            GetOn();
        _alike = isAlike == true ? _alike + 1 : 1;
        _latest = press;
        if (_alike == MostAlike)
            Trouble = $"again and again \"{press}\", in {_place}";
    }

    private void CountPage()
    {
        if (Player.instance?.project is not { } book)
        {
            _pages.Clear();
            return;
        }
        // On a slow computer the book is seen before its first page.
        if (Player.instance.CurrentScene == null)
            return;
        // Some books begin anew behind their title.
        if (_pages.Count > Math.Min(PagesOfBook, book.pages.Length) && _pages.IndexOf(_place) is 0 or 1)
        {
            Win("has read the book");
            if (IsLed && Array.Find(book.scenes, IsMissed) is { } missed)
                Trouble = $"has read the book, but not won its {missed.SceneObject.Name}";
            _pages.Clear();
        }
        if (!_pages.Contains(_place))
            _pages.Add(_place);
    }

    private bool IsMissed(Page game) => game.popup is not (null or Playhouse.Books.CustomPopup) && !_gamesWon.Contains(game);

    protected virtual void ForgetAll()
    {
        Watch.Forget();
        _invitations.ForgetAll();
        (_idle, _latest) = (0, null);
    }
}
