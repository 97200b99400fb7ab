namespace Playhouse.Games.Garage;

/// <summary>Where stickers are put on the vehicle. Fingers don't paint here.</summary>
public sealed class StickerDepartment : DepartmentBase
{
    /// <summary>What the painter would stamp until the first sticker comes.</summary>
    internal Sprite defaultTexture = new(new Bitmap(2, 2));

    private static readonly PerRun<StickerDepartment?> _instance = new();

    private List<StickerPlatform> _stickerPlatforms = [];

    public static StickerDepartment? Instance => _instance.Value.Alive();

    protected override void OnWake()
    {
        _instance.Value = this;
        FindStickerPlatforms();
    }

    public override void PrepareCar()
    {
        var paint = PaintDepartment.Instance!.magicPaint;
        paint.Enabled = true;
        paint.UsePaster(defaultTexture, autoPaster: false);
    }

    public StickerPlatform? GetStickerPlatform(string stickerType) =>
        _stickerPlatforms.Find(platform => platform.stickerType == stickerType);

    public void FindStickerPlatforms() => _stickerPlatforms = Scenes.FindAll<StickerPlatform>(Search.All);
}
