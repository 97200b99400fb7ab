using Playhouse.Books.FlipBook;
using Stage;

namespace Director.Trials.Flipping;

/// <summary>Opens a book, reads it to its end and back, and shuts it, a second for each step.</summary>
internal sealed class OpensAndTurns : Component
{
    internal Book _book = null!;
    internal PrintedPages _pages = null!;

    private static readonly (Vector3 From, Vector3 To)[] _views =
        [((0, 71.7f, -2.9f), (0, 1.7f, -2.9f)), ((0, 35.4f, -69.2f), (0, 11.2f, -2.4f))];

    private int _view;

    protected internal override void OnStart()
    {
        Look();
        StartCoroutine(Play());
    }

    protected internal override void OnFrame()
    {
        if (!Touches.WentDown)
            return;
        _view = 1 - _view;
        Look();
    }

    private void Look()
    {
        var camera = Camera.Main!.Transform;
        var (from, to) = _views[_view];
        camera.Position = from;
        camera.Rotation = Quaternion.LookAt(to - from, Vector3.Forward);
    }

    private IEnumerator<Wait> Play()
    {
        while (true)
        {
            Show(left: 0);
            _book.cover.bookProgress = 0;
            foreach (var wait in Go(1, 0, share => _book.cover.progress = share))
                yield return wait;
            for (var left = 0; left < 6; left += 2)
                foreach (var wait in Turn(left, left + 2))
                    yield return wait;
            for (var left = 6; left > 2; left -= 2)
                foreach (var wait in Turn(left, left - 2))
                    yield return wait;
            foreach (var wait in Turn(2, 6))
                yield return wait;
            foreach (var wait in Go(0, -1, share => _book.cover.progress = share))
                yield return wait;
            foreach (var wait in Go(-1, 0, share => _book.cover.progress = share))
                yield return wait;
            foreach (var wait in Turn(6, 0))
                yield return wait;
            foreach (var wait in Go(0, 1, share => _book.cover.progress = share))
                yield return wait;
        }
    }

    private IEnumerable<Wait> Turn(int from, int to)
    {
        var pages = _pages.All;
        _book.cover.flipSide = to > from ? Cover.FlipSide.right2left : Cover.FlipSide.left2right;
        (_book.currentBookProgress, _book.targetBookProgress) = (from / 6f, to / 6f);
        _book.ShowTurningPage(pages[from], pages[from + 1], pages[to], pages[to + 1]);
        foreach (var wait in Go(0.01f, 0.99f, share =>
        {
            _book.TurnPage(share);
            _book.Sparkle();
        }))
            yield return wait;
        _book.flipParticles.Stop();
        Show(to);
        _book.TurnPage(1);
        yield return Wait.Seconds(0.25f);
    }

    private void Show(int left)
    {
        _book.SetLeftPage(_pages.All[left]);
        _book.SetRightPage(_pages.All[left + 1]);
    }

    private static IEnumerable<Wait> Go(float from, float to, Action<float> show)
    {
        for (var time = 0f; time < 1; time += Clock.FrameTime)
        {
            show(Calc.Lerp(from, to, time));
            yield return Wait.NextFrame;
        }
        show(to);
    }
}
