/*
 * Checks reading and writing of picture files: PNG there and back, textures made for showing,
 * JPEG, WebP, unusable files and saving in the background. Pictures are mostly made in memory,
 * encoded by PictureFile and read again, so the tests need no files of their own. Noise supplies
 * pictures that compress badly, and Crc repairs the checksum of a PNG header that a test has
 * altered.
 */
using System.Buffers.Binary;
using SkiaSharp;

namespace Stage.Tests;

public sealed class PictureFileTests
{
    [Fact]
    public async Task A_worker_can_read_back_what_was_saved()
    {
        var picture = new Bitmap(3, 2);
        // An alpha of 8 would ruin the color if it were multiplied in on the way: 100 would shrink
        // to 3 and could not be restored.
        picture[0, 0] = new Color32(200, 100, 50, 8);
        picture[2, 1] = new Color32(1, 2, 3);

        var read = await Task.Run(() => PictureFile.Read(PictureFile.ToPng(picture)), TestContext.Current.CancellationToken);

        Assert.Equal((3, 2), (read.Width, read.Height));
        Assert.Equal(picture.Pixels, read.Pixels);
    }

    [Fact]
    public void A_picture_that_is_only_shown_has_its_colors_ready_for_the_graphics_card()
    {
        var picture = new Bitmap(2, 2);
        picture[1, 1] = new Color32(255, 100, 0, 51);

        var shown = PictureFile.ReadTexture("dot", PictureFile.ToPng(picture));

        Assert.Equal(("dot", 2, 2, false), (shown.Name, shown.Width, shown.Height, shown.IsOpaque));
        // Colors are multiplied by alpha, so 100 * 51 / 255 gives 20. The pixel at (1, 1) is
        // second in the bytes because they begin with the upper row, while the bitmap counts from
        // below.
        Assert.Equal([0, 0, 0, 0, 51, 20, 0, 51, 0, 0, 0, 0, 0, 0, 0, 0], shown.Bytes!);
    }

    /// <summary>
    /// Halving stops when the next step would be smaller than the place on both sides. 4096 x 2048
    /// ends at 512 x 256, since 256 x 128 would fall below 264 twice. No side goes under 1, even
    /// for a place of 0.
    /// </summary>
    [Theory]
    [InlineData(400, 400, 264, 264, 400, 400)]
    [InlineData(4096, 2048, 264, 264, 512, 256)]
    [InlineData(2048, 4000, 1100, 470, 256, 500)]
    [InlineData(3000, 1, 100, 100, 187, 1)]
    [InlineData(5, 5, 0, 0, 1, 1)]
    public void A_picture_much_larger_than_its_place_is_halved_as_long_as_that_costs_no_sharpness(
        int width, int height, int placeWidth, int placeHeight, int newWidth, int newHeight)
    {
        var picture = new Bitmap(width, height);
        picture.Fill(new Color32(10, 20, 30));

        var shown = PictureFile.ReadTexture("sun", PictureFile.ToPng(picture), room: (placeWidth, placeHeight));

        Assert.Equal((newWidth, newHeight), (shown.Width, shown.Height));
        Assert.Equal([10, 20, 30, 255], shown.Bytes!.TakeLast(4));
    }

    [Fact]
    public void Photos_become_small_files_without_clear_parts()
    {
        var picture = new Bitmap(64, 32);
        // These are the 16 lower rows; the upper ones stay clear. JPEG stores no alpha, so they
        // come back as opaque black, and the ranges leave room for its losses.
        picture.Edit()[..(64 * 16)].Fill(new Color32(250, 120, 10));

        var read = PictureFile.Read(PictureFile.ToJpeg(picture));

        Assert.True(read.IsOpaque);
        Assert.InRange(read[30, 3].R, 246, 254);
        Assert.InRange(read[30, 28].R, 0, 4);
        Assert.Equal(255, read[30, 28].A);
    }

    [Fact]
    public void Webp_pictures_are_read_too()
    {
        using var source = new SKBitmap(5, 4);
        source.Erase(SKColors.Lime);
        using var file = source.Encode(SKEncodedImageFormat.Webp, 100);

        Assert.InRange(PictureFile.Read(file.Span)[4, 3].G, 250, 255);
    }

    [Theory]
    [InlineData("nothing", "0 bytes are no PNG, JPEG or WebP")]
    [InlineData("text", "are no PNG, JPEG or WebP")]
    [InlineData("cut off", "40 x 40 is damaged")]
    [InlineData("huge", "100000 x 100000, which is more than")]
    public void A_file_that_is_no_use_says_why(string fault, string reason)
    {
        // Noise hardly compresses, so cutting the file in half loses pixels and not just its end.
        var file = PictureFile.ToPng(Noise(40));
        // The width and the height stand behind the signature and the name of the first chunk, which has a sum.
        if (fault == "huge")
        {
            BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(16), 100_000);
            BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(20), 100_000);
            // The sum covers the 4 letters of the chunk's name and its 13 bytes of data, and
            // follows them at 12 + 17 = 29. With a wrong sum the file could be refused for that
            // instead of its size.
            BinaryPrimitives.WriteUInt32BigEndian(file.AsSpan(29), Crc(file.AsSpan(12, 17)));
        }

        var error = Assert.Throws<InvalidDataException>(() => PictureFile.Read(fault switch
        {
            "nothing" => [],
            "text" => "a letter to grandmother"u8,
            "cut off" => file.AsSpan(0, file.Length / 2),
            _ => file,
        }));

        Assert.Contains(reason, error.Message);
    }

    [Fact]
    public void A_saved_picture_never_replaces_another()
    {
        using var host = new TestHost();
        var folder = Folders.Pictures;
        // Each picture has a different side, so the widths tell which one got which name: 2 came
        // first and kept the plain one.
        foreach (var side in (int[])[2, 3, 4])
            ThisDevice.SavePictureInBackground("sun", Noise(side));
        ThisDevice.SavePictureInBackground("../sun", Noise(2));

        // Saving runs in the background, so the host is disposed before the folder is listed,
        // which has to finish the writing.
        host.Host.Dispose();

        var saved = Directory.GetFiles(folder).Select(path => (Path.GetFileName(path), PictureFile.Read(File.ReadAllBytes(path)).Width));
        Assert.Equal([("sun (2).png", 3), ("sun (3).png", 4), ("sun.png", 2)], saved.Order());
        // The name that points out of the folder leaves no picture there, only a single entry in
        // the log.
        Assert.Single(host.Entries);
    }

    /// <summary>
    /// The fixed seed gives the same picture for the same side on each run.
    /// </summary>
    private static Bitmap Noise(int side)
    {
        var picture = new Bitmap(side, side);
        var random = new Random(1);
        foreach (ref var pixel in picture.Edit())
            pixel = new Color32((byte)random.Next(256), (byte)random.Next(256), (byte)random.Next(256));
        return picture;
    }

    private static uint Crc(ReadOnlySpan<byte> bytes)
    {
        var crc = uint.MaxValue;
        foreach (var value in bytes)
        {
            crc ^= value;
            // The negated lowest bit is a mask of all zeros or all ones, so the polynomial is
            // applied only when a 1 is shifted out. This is the CRC-32 that PNG uses, with all
            // bits set at the start and inverted at the end.
            for (var bit = 0; bit < 8; bit++)
                crc = crc >> 1 ^ (0xEDB88320 & (uint)-(crc & 1));
        }
        return ~crc;
    }
}
