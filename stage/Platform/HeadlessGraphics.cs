namespace Stage;

/// <summary>Takes everything and shows nothing, for runs without pictures.</summary>
internal sealed class HeadlessGraphics(Log log) : Graphics(log)
{
    private uint _lastId;

    public override int MaxTextureSize => 16384;

    public override bool TakesPixels => false;

    public override void Present(DrawList picture)
    {
        foreach (ref readonly var call in picture.Calls)
            Ready(call.Texture);
    }

    public override void Draw(DrawList picture, Texture target) => Present(picture);

    public override void Read(Texture texture, int x, int y, int width, int height, Span<Color32> pixels) => pixels.Clear();

    public override void Update(Texture texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels) => Ready(texture);

    public override void SendRows(TexturePage page, int level, int row, ReadOnlySpan<byte> pixels) { }

    protected override uint Create(Texture texture) => ++_lastId;

    protected override void SetSampling(Texture texture) { }

    protected override void Free(Texture texture) => texture.DeviceId = 0;
}
