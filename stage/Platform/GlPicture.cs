using Silk.NET.OpenGL;

namespace Stage;

/// <summary>
/// Draws whole pictures in two rounds: first what nothing shows through, from front to back, then the rest from back to front. So a pixel
/// costs nothing where something solid lies before it.
/// </summary>
/// <param name="ready">Gives the card's number for a texture that is about to be drawn.</param>
internal sealed unsafe class GlPicture(GL gl, Func<Texture?, uint> ready)
{
    private readonly Dictionary<Shader, GlProgram> _programs = [];
    private readonly GlBuffers _buffers = new(gl);
    private readonly GlStencil _stencil = new(gl);
    private readonly GlDepth _depth = new(gl);
    private GlViewport _viewport;
    private DrawPass _pass;
    private GlProgram? _program;
    private Material? _material;

    /// <param name="isOpaque">The target has no alpha: a see-through background covers it all the same.</param>
    public void Draw(DrawList picture, GlViewport viewport, bool isOpaque)
    {
        _viewport = viewport;
        _buffers.Fill(picture);
        gl.Enable(EnableCap.ScissorTest);
        gl.Enable(EnableCap.ClipDistance0);
        var passes = picture.Passes;
        for (int first = 0, end; first < passes.Length; first = end)
        {
            end = first + 1;
            while (end < passes.Length && passes[end].Continues(passes[end - 1]))
                end++;
            FillBackground(passes[first], isOpaque);
            _depth.Begin(passes[first].HasDepth, picture.LayerCount);
            DrawSolid(picture, passes[first..end]);
            DrawRest(picture, passes[first..end]);
        }
        gl.Disable(EnableCap.DepthTest);
    }

    private void FillBackground(in DrawPass pass, bool isOpaque)
    {
        if (pass.Background is not { } background)
            return;
        _viewport.Clip(gl, pass.Area);
        var alpha = background.A;
        gl.ClearColor(background.R * alpha, background.G * alpha, background.B * alpha, isOpaque ? 1 : alpha);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    private void DrawSolid(DrawList picture, ReadOnlySpan<DrawPass> passes)
    {
        gl.Disable(EnableCap.Blend);
        for (var i = passes.Length - 1; i >= 0; i--)
        {
            Begin(passes[i]);
            var calls = picture.CallsOf(passes[i]);
            for (var k = calls.Length - 1; k >= 0; k--)
            {
                if (calls[k].SolidCount == 0)
                    continue;
                Use(calls[k].Material);
                Draw(calls[k], picture.Solid.Length - calls[k].SolidFromEnd, calls[k].SolidCount);
            }
        }
        gl.Enable(EnableCap.Blend);
        _depth.EndSolid();
    }

    private void DrawRest(DrawList picture, ReadOnlySpan<DrawPass> passes)
    {
        foreach (ref readonly var pass in passes)
        {
            Begin(pass);
            foreach (ref readonly var call in picture.CallsOf(pass))
            {
                if (call.IndexCount == 0)
                    continue;
                _stencil.Use(call.Stencil);
                Use(call.Material);
                if (call.Layer != null)
                    _depth.BeginShape();
                Draw(call, picture.Solid.Length + call.FirstIndex, call.IndexCount);
                if (call.Layer != null)
                    _depth.EndShape(call.Material);
            }
            _stencil.End();
        }
    }

    private void Begin(in DrawPass pass)
    {
        _pass = pass;
        if (_viewport.IsFlipped)
            _pass.View *= System.Numerics.Matrix4x4.CreateScale(1, -1, 1);
        _viewport.Use(gl, pass.Area);
        _program = null;
        _material = null;
    }

    private void Draw(in DrawCall call, int firstIndex, int count)
    {
        Bind(call);
        _depth.KeepTo(call.Layer);
        _viewport.Clip(gl, call.Clip?.Intersect(_pass.Area) ?? _pass.Area);
        gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(firstIndex * sizeof(uint)));
    }

    private void Use(Material material)
    {
        if (material == _material)
            return;
        _material = material;
        var program = ProgramFor(material.Shader);
        if (program != _program)
            program.Use(_pass.View, _viewport.Frame, _depth.LayerDepth);
        _program = program;
        program.SetValues(material);
        _depth.Use(material);
    }

    private void Bind(in DrawCall call)
    {
        var textures = _program!.Textures;
        for (var unit = 0; unit < textures.Length; unit++)
        {
            gl.ActiveTexture(TextureUnit.Texture0 + unit);
            gl.BindTexture(TextureTarget.Texture2D, ready(textures[unit].In(call)));
        }
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    private GlProgram ProgramFor(Shader shader)
    {
        if (!_programs.TryGetValue(shader, out var program))
            _programs.Add(shader, program = Compile(shader));
        return program;
    }

    private GlProgram Compile(Shader shader)
    {
        try
        {
            return new GlProgram(gl, shader);
        }
        catch (InvalidOperationException error)
        {
            Log.Error($"{error.Message}\nThe plain picture stands in for it");
            var plain = new Shader(shader.Name, "vec4 shade() { return picture() * tint; }", [.. shader.Properties]);
            return new GlProgram(gl, plain);
        }
    }
}
