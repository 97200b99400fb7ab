using Playhouse.Books.FlipBook;
using Stage;

namespace Director.Trials.Flipping;

/// <summary>Opens a book, reads it to its end and back, and shuts it, a second for each step.</summary>
internal sealed class OpensAndTurns : Component
{
    internal Book _book = null!;
    internal Cover _cover = null!;
    internal PrintedPages _pages = null!;

    private static readonly (Vector3 From, Vector3 To)[] _views =
        [((0, 71.7f, -2.9f), (0, 1.7f, -2.9f)), ((0, 35.4f, -69.2f), (0, 11.2f, -2.4f))];

    private int _view;

    protected internal override void OnStart()
    {
        Look();
        StartRoutine(Play());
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
            Show(left: 0, right: 1);
            _cover.bookProgress = 0;
            foreach (var wait in Go(1, 0, share => _cover.progress = share))
                yield return wait;
            for (var left = 0; left < 6; left += 2)
                foreach (var wait in Turn(left, left + 2))
                    yield return wait;
            for (var left = 6; left > 2; left -= 2)
                foreach (var wait in Turn(left, left - 2))
                    yield return wait;
            foreach (var wait in Turn(2, 6))
                yield return wait;
            foreach (var wait in Go(0, -1, share => _cover.progress = share))
                yield return wait;
            foreach (var wait in Go(-1, 0, share => _cover.progress = share))
                yield return wait;
            foreach (var wait in Turn(6, 0))
                yield return wait;
            foreach (var wait in Go(0, 1, share => _cover.progress = share))
                yield return wait;
        }
    }

    private IEnumerable<Wait> Turn(int from, int to)
    {
        var isForward = to > from;
        _cover.flipSide = isForward ? Cover.FlipSide.right2left : Cover.FlipSide.left2right;
        _cover.flippingPageMaterialsInstance[0] = Face(isForward ? to : from);
        _cover.flippingPageMaterialsInstance[1] = Face((isForward ? from : to) + 1);
        _cover.activateFlippingPages = true;
        Show(isForward ? from : to, (isForward ? to : from) + 1);
        var sparkles = _book.flipParticles!;
        sparkles.Play();
        foreach (var wait in Go(0.01f, 0.99f, share =>
        {
            _cover.pagesProgress = share;
            _cover.bookProgress = Calc.Lerp(from, to, share) / 6;
            var edge = _cover.flipPageCornerCenter;
            sparkles.Transform.LocalPosition = (edge.X, -edge.Z, edge.Y);
            sparkles.Transform.LocalAngles = (0, -_cover.flipPageAngle, 0);
            sparkles.Emits = share is > 0.1f and < 0.9f;
        }))
            yield return wait;
        sparkles.Stop();
        Show(to, to + 1);
        _cover.pagesProgress = 1;
        _cover.bookProgress = to / 6f;
        yield return Wait.Seconds(0.25f);
    }

    private Material Face(int page) => new(_pages.All[page]) { Queue = 2900 };

    private void Show(int left, int right)
    {
        _cover.pagesMaterialsInstance[1] = _pages.All[left];
        _cover.pagesMaterialsInstance[2] = _pages.All[right];
        _cover.materialsChanged = true;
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
