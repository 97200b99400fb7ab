using Director;
using Director.Trials.Answer;
using Playhouse.Gameplay;
using Playhouse.Tests.Games;

namespace Playhouse.Tests.Gameplay;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class AnswerTrialTests : IDisposable
{
    private readonly Show _show = new("AnswerTrial");
    private readonly Caller _caller = Scenes.Find<Caller>()!;
    private readonly Wagon _wagon = Scenes.Find<Wagon>()!;
    private readonly OpenSky _sky = Scenes.Find<OpenSky>()!;

    private List<Balloon> Flying => _sky.SceneObject.GetAllBelow<Balloon>();

    public void Dispose() => _show.Dispose();

    [Fact]
    public void Five_colors_are_asked_for_and_caught_and_then_five_others_in_another_order()
    {
        var (celebration, voices) = (Scenes.Find<Celebration>()!, _sky.SceneObject.Add(new SoundLog()));
        var first = CatchAll();
        _show.PlayUntil(() => celebration.IsShown);
        Assert.Equal(5, _wagon.Count);
        Assert.Null(Scenes.Find("Raccoon"));
        _show.PlayUntil(() => Scenes.Find("Replay") != null);
        _show.Play(0.6f);
        _show.Tap("Replay");
        Assert.Equal(0, _wagon.Count);

        var second = CatchAll();
        Assert.Equal(first.Order(), second.Order());
        Assert.NotEqual(first, second);
        Assert.Equal([.. first, .. second], voices.Said.Where(line => line.StartsWith("balloon")).Select(line => line[8..^3]));
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void A_balloon_is_caught_by_its_string_and_the_hand_comes_once_all_have_hung_there_a_while()
    {
        var hand = Scenes.Find<HintHand>()!;
        _show.PlayUntil(() => _caller.Asked != null);
        _show.Play(5.5f);
        Assert.Equal(0, hand.Alpha);
        _show.Play(1.5f);
        Assert.Equal(1, hand.Alpha);

        _show.Tap(Camera.Main!.ToScreen(_caller.Asked!._string._points[^2].Position));
        Assert.Null(_caller.Asked);
    }

    [Fact]
    public void The_hand_comes_to_a_child_who_goes_on_choosing_the_wrong_balloon()
    {
        _show.PlayUntil(() => _caller.Asked != null);
        _show.Play(2);
        for (var tap = 0; tap < 5; tap++)
        {
            Tap(Flying.First(balloon => balloon != _caller.Asked));
            _show.Play(1.1f);
        }
        Assert.Equal(1, Scenes.Find<HintHand>()!.Alpha);
    }

    [Fact]
    public void Taps_during_a_reaction_answer_nothing()
    {
        var (answers, tasks) = (0, Scenes.Find<TaskHandler>()!);
        tasks.ActionDone += _ => answers++;
        tasks.ActionFail += _ => answers++;
        for (var round = 1; round <= 5; round++)
        {
            _show.PlayUntil(() => _caller.Asked != null);
            _show.Play(1);
            var seen = Flying;
            Tap(_caller.Asked!);
            while (_caller.Asked == null && !Scenes.Find<Celebration>()!.IsShown)
                foreach (var balloon in seen.Where(balloon => !balloon.IsGone))
                    Tap(balloon);
            Assert.Equal(round, answers);
        }
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void Balloons_keep_to_lanes_and_their_strings_trail_without_garbage()
    {
        for (var round = 0; round < 5; round++)
        {
            _show.PlayUntil(() => _caller.Asked != null);
            Assert.Equal(0, Garbage.Of(() => _show.Play(0.2f)));
            _show.Play(1);
            var areas = Flying.ConvertAll(balloon => balloon._paint.WorldBounds);
            Assert.Equal(3, areas.Count);
            Assert.All(areas, area => Assert.Single(areas, other => MathF.Abs(area.Center.X - other.Center.X) < 1.3f * area.Size.X));
            Tap(_caller.Asked!);
        }
    }

    private List<string> CatchAll()
    {
        var colors = new List<string>();
        for (var round = 0; round < 5; round++)
        {
            _show.PlayUntil(() => _caller.Asked != null);
            _show.Play(2);
            colors.Add(_caller.Asked!.Color);
            Tap(Flying.First(balloon => balloon != _caller.Asked));
            Assert.Equal(round, _wagon.Count);
            _show.Play(0.3f);
            Tap(_caller.Asked);
        }
        return colors;
    }

    private void Tap(Balloon balloon) => _show.Tap(Camera.Main!.ToScreen(balloon.Get<Collider>()!.WorldBounds.Center));
}
