using Stage;

namespace Director;

/// <summary>Writes all that is heard into a WAV file, until it is disposed.</summary>
internal sealed class Tape : IDisposable
{
    private const int Channels = 2;
    private const int HeaderSize = 44;

    private readonly Mixer _mixer;
    private readonly BinaryWriter _file;

    public Tape(string path, Mixer mixer)
    {
        _file = new BinaryWriter(File.Create(path));
        _file.Write(new byte[HeaderSize]);
        _mixer = mixer;
        _mixer.Listener = Write;
    }

    public void Dispose()
    {
        _mixer.Listener = null;
        var size = (int)_file.BaseStream.Length - HeaderSize;
        _file.Seek(0, SeekOrigin.Begin);
        _file.Write("RIFF"u8);
        _file.Write(size + HeaderSize - 8);
        _file.Write("WAVEfmt "u8);
        _file.Write(16);
        _file.Write((short)1);
        _file.Write((short)Channels);
        _file.Write(Mixer.Rate);
        _file.Write(Mixer.Rate * Channels * sizeof(short));
        _file.Write((short)(Channels * sizeof(short)));
        _file.Write((short)(8 * sizeof(short)));
        _file.Write("data"u8);
        _file.Write(size);
        _file.Dispose();
    }

    private void Write(ReadOnlySpan<float> mix)
    {
        foreach (var sample in mix)
            _file.Write((short)MathF.Round(Calc.Clamp(sample, -1, 1) * short.MaxValue));
    }
}
