using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PictureAnimationsTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });

    public static TheoryData<string> Pictures => [.. PictureCollections.Pictures];

    public void Dispose() => _host.Dispose();

    [Theory]
    [MemberData(nameof(Pictures))]
    public void A_finished_picture_goes_on_moving(string picture)
    {
        Content.Load(PictureTemplate.FolderOf(picture));
        _host.Frame();
        var parts = _host.Root.Add(Content.Figure($"{ColoringByTaskGame.Pack}/{picture}-parts"));
        var comeAlive = PictureAnimations.AddTo(parts, picture);
        Assert.Equal(0, CountMoving(parts));

        comeAlive();

        _host.Play(10);
        Assert.InRange(CountMoving(parts), 2, int.MaxValue);
        Assert.Equal(0, Garbage.Of(() => _host.Play(4)));
        Assert.Empty(_host.Errors);
    }

    private int CountMoving(SceneObject parts)
    {
        var moved = new HashSet<Transform>();
        var rest = parts.GetAllBelow<Transform>(Search.All).ToDictionary(part => part, Pose);
        for (var seconds = 0f; seconds < 4; seconds += 0.1f)
        {
            _host.Play(0.1f);
            foreach (var (part, before) in rest)
                if (Pose(part) != before)
                    moved.Add(part);
        }
        return moved.Count;
    }

    private static (Vector3, Quaternion) Pose(Transform part) => (part.LocalPosition, part.LocalRotation);
}
