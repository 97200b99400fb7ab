using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PackedPictureTests : IDisposable
{
    /// <summary>In pixels. Lower digits are hard to read for a child.</summary>
    private const float GoodDigits = 44;

    private readonly TestHost _host = new(new HostOptions { WaitForContent = true });

    public void Dispose() => _host.Dispose();

    [Theory]
    [MemberData(nameof(PictureAnimationsTests.Pictures), MemberType = typeof(PictureAnimationsTests))]
    public void Every_zone_has_room_for_a_sum_that_a_child_can_read(string picture)
    {
        Content.Load(PictureTemplate.FolderOf(picture));
        _host.Frame();
        var digits = PackedPicture.ZonesOf(picture).Select(static zone => MathF.Round(zone.DigitHeight));
        Assert.InRange(digits.Min(), GoodDigits, float.MaxValue);
    }
}
