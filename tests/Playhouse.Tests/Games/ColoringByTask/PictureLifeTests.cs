using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PictureLifeTests : IDisposable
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
        var comeAlive = PictureLife.Add(parts, picture);
        Assert.Equal(0, CountMoving(parts));

        comeAlive();

        _host.Play(10);
        Assert.InRange(CountMoving(parts), 2, int.MaxValue);
        Assert.InRange(Garbage.Of(() => _host.Play(4)), 0, 0);
        Assert.Empty(_host.Errors);
    }

    private int CountMoving(SceneObject parts)
    {
        var all = parts.GetAllBelow<Transform>(Search.All);
        var before = all.Select(Pose).ToArray();
        _host.Play(2.7f);
        return all.Select(Pose).Zip(before).Count(pose => pose.First != pose.Second);
    }

    private static (Vector3, Quaternion) Pose(Transform part) => (part.LocalPosition, part.LocalRotation);
}
