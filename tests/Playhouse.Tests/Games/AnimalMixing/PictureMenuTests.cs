using Director;
using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class PictureMenuTests : AnimalGameTests
{
    private readonly List<string> _opened = [];

    [Fact]
    public void Every_game_is_reached_from_the_wheel_by_its_island_and_its_card()
    {
        foreach (var game in AnimalGames.All.Reverse())
        {
            EnterFromMenu(game.Key);
            Assert.Equal(game.Key, GlobalSceneManager.Instance.LoadableAsset!.Key);
        }
    }

    [Theory]
    [InlineData("SortingMenu", "Party", "Party in AnimalSizes")]
    [InlineData("PuzzleMenu", "Play", "Robot in AnimalPuzzle")]
    [InlineData("LullabyMenu", "Tiger", "Bedtime in AnimalLullaby")]
    public void A_menu_says_its_name_waits_without_garbage_and_opens_a_game(string scene, string tapped, string game)
    {
        OpenPictureMenu(PictureMenu.All.Single(menu => menu.Scene == scene));
        UseStandIns();
        Assert.Equal(1, VoiceOverSpeechPreferences.GetSpeechPlayCount(scene, SpeechType.MiniGameName));
        Running.Play(25);
        Assert.Equal(0, Garbage.Of(() => Running.Play(1)));

        Running.Tap(tapped);
        Running.Play(1);

        Assert.Equal([game], _opened);
        Assert.False(Running.IsCovered);
        Assert.DoesNotContain(Running.Host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Theory]
    [InlineData("Creatures", "SortingAnimals_Creatures")]
    [InlineData("Homes", "SortingAnimals_Homes")]
    [InlineData("Party", "SortingSizes_Party")]
    [InlineData("Pantry", "SortingCategories_Pantry")]
    [InlineData("Harbor", "SortingCategories_Harbor")]
    public void A_tap_in_any_corner_of_a_picture_opens_the_game_that_it_shows_every_time(string game, string reported)
    {
        foreach (var corner in (Vector2[])[(-1, -1), (-1, 1), (1, -1), (1, 1)])
        {
            OpenCards();
            var events = new List<string>();
            Signals.Get<SendSubGameTapEventSignal>().AddListener((type, _) => events.Add(type));
            Vector2 middle = Scenes.Find($"card-{game.ToLowerInvariant()}")!.Transform.Position;

            Running.Tap(At(middle + new Vector2(corner.X * 2.5f, corner.Y * 2.1f)));
            Running.Play(1);

            Assert.Equal([reported], events);
        }

        Assert.Equal([game, game, game, game], _opened.Select(opened => opened.Split(' ')[0]));
    }

    [Theory]
    [InlineData("SortingMenu", "menu-meadow")]
    [InlineData("PuzzleMenu", "menu-workshop")]
    [InlineData("LullabyMenu", "menu-night")]
    public void A_menu_takes_no_drawing_from_the_folder_of_a_game_or_of_another_menu(string scene, string folder)
    {
        Open(scene);
        var root = Scenes.Active.Root;
        var pages = root.GetAllBelow<SpriteRenderer>(Search.All).Select(picture => picture.Sprite!)
            .Concat(root.GetAllBelow<ParticleEmitter>(Search.All).SelectMany(emitter => emitter.Sprites))
            .Select(sprite => sprite.Texture.Name)
            .Where(page => page.StartsWith(AnimalGames.Pack, StringComparison.Ordinal));

        Assert.NotEmpty(pages);
        Assert.All(pages, page => Assert.StartsWith($"{AnimalGames.Pack}/{folder} ", page));
    }

    [Fact]
    public void A_card_whose_pack_has_gone_opens_nothing_and_the_reason_waits_in_the_menu()
    {
        OpenCards();
        ContentPacks.Label(AnimalGames.Pack, ["cleaned away"]);

        Running.Tap("Party");
        Running.Play(1);
        Assert.Equal((0, true, null), (_opened.Count, Pointers.Enabled, Scenes.Find<ConnectionAlertScreen>()));

        GoHome();
        Running.Play(0.5f);
        Assert.NotNull(Scenes.Find<ConnectionAlertScreen>());
    }

    [Fact]
    public void A_card_answers_in_the_frame_of_the_press_and_opens_nothing_when_the_finger_slides_off()
    {
        OpenCards();
        var dipped = Scenes.Find("Party")!.Child(0).Transform;

        Running.Send(PointerInputKind.Down, ((Place)"Party").OnScreen());
        Assert.True(dipped.Scale.X < 0.95f);
        Assert.Contains("/Party/", Scenes.Find("Selector")!.Path);

        Running.Send(PointerInputKind.Up, (960, 1070));
        Running.Play(1);
        Assert.Equal((1, 0), (dipped.Scale.X, _opened.Count));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(20)]
    public void Of_two_fingers_on_two_cards_the_first_to_let_go_opens_its_game_alone(int framesBetween)
    {
        OpenCards();
        var (first, second) = (((Place)"Pantry").OnScreen(), ((Place)"Creatures").OnScreen());
        Running.Send(PointerInputKind.Down, first, finger: 1);
        Running.Send(PointerInputKind.Down, second, finger: 2);

        Running.Enqueue(new PointerInput(PointerInputKind.Up, 1, first));
        Running.Play(framesBetween / 60f);
        Running.Send(PointerInputKind.Up, second, finger: 2);
        Running.Play(2);

        Assert.Equal(["Pantry in AnimalCategories"], _opened);
    }

    [Fact]
    public void A_storm_of_taps_on_all_cards_opens_one_game_once()
    {
        OpenCards();
        var cards = Array.ConvertAll(PictureMenu.All[0].Cards, card => At(card.At));
        for (var tap = 0; tap < 60; tap++)
            Running.Tap(cards[tap % cards.Length], finger: tap % 4);

        Assert.Equal(["Creatures in AnimalMixing"], _opened);
    }

    [Fact]
    public void The_back_key_right_after_a_tap_leads_home_and_opens_nothing()
    {
        OpenCards();
        Running.Tap("Creatures");
        Running.Back();
        Running.Play(2);

        Assert.Equal(("Menu", true), (Scenes.Active.Name, Pointers.Enabled));
        Assert.Empty(_opened);
    }

    [Fact]
    public void The_hand_comes_after_a_pause_and_goes_at_a_touch()
    {
        Open("PuzzleMenu");
        var hand = Scenes.Find<PressHint>()!._hand;
        Running.Play(2);
        Assert.Equal(0, hand.Alpha);
        Running.Play(2.5f);
        Assert.Equal(1, hand.Alpha);
        Running.Tap((960, 1040));
        Running.Play(0.5f);
        Assert.Equal(0, hand.Alpha);
    }

    [Fact]
    public void Among_several_cards_the_hand_taps_another_each_time()
    {
        Open("SortingMenu");
        var (hand, menu) = (Scenes.Find<PressHint>()!._hand, PictureMenu.All[0]);

        foreach (var card in menu.Cards.Append(menu.Cards[0]))
        {
            PlayUntil(() => hand.Alpha == 1);
            Assert.True(Rect.Around(card.At, menu.CardSize).Contains(Camera.Main!.ToWorld(hand.Position)), card.Name);
            Running.Tap((960, 1070));
            Running.Play(0.5f);
        }
    }

    private void OpenCards()
    {
        Open("SortingMenu");
        UseStandIns();
        Running.Play(1);
    }

    /// <summary>They note that they were made, and where.</summary>
    private void UseStandIns()
    {
        foreach (var card in Scenes.FindAll<GamePlatformWithLoadableAsset>())
        {
            var key = card._assetToLoad!.Key;
            card._assetToLoad = new Template(key, () =>
            {
                _opened.Add($"{key} in {Scenes.Active.Name}");
                return new SceneObject(key, new NoRules());
            });
        }
    }

    private sealed class NoRules : SceneController;
}
