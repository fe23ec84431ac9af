using System.Numerics;

namespace Movra.Runtime;

/// <summary>Sparks, smoke and dust: little flat pieces that are born here, drift and fade.</summary>
public sealed class ParticleSource : Visual
{
    struct Particle
    {
        public Vector3 Position, Velocity;
        public float Age, Life, Size, Turn;
    }

    const float SwaysPerSecond = 0.7f;
    static readonly Vector2 TinyWay = new(0, 1e-4f);

    readonly Random _random = new();
    Particle[] _particles = [];
    FlatVertex[] _vertices = [];
    ushort[] _indices = [];
    int _count;
    float _due;

    public Material Material { get; set; } = null!;

    /// <summary>Born in a second.</summary>
    public float Rate { get; set; } = 10;
    public int Most { get; set; } = 64;
    public float Lifetime { get; set; } = 2;
    public float Size { get; set; } = 0.05f;

    /// <summary>Their width, as a share of their length.</summary>
    public float Slimness { get; set; } = 0.32f;

    public Vector3 Velocity { get; set; } = Vector3.UnitY;

    /// <summary>Whether they grow first, as smoke does, or are largest when they are born.</summary>
    public bool Swells { get; set; }

    /// <summary>How far birthplaces and velocities differ.</summary>
    public Vector3 Area { get; set; }
    public Vector3 Scatter { get; set; }
    public Vector3 Pull { get; set; }

    /// <summary>How strongly they are blown from side to side on their way.</summary>
    public float Sway { get; set; }

    /// <summary>Taken one after the other, from birth to death.</summary>
    public Vector4[] Colours { get; set; } = [Vector4.One];

    /// <summary>Lets so many go at once.</summary>
    public void Burst(int count)
    {
        for (var i = 0; i < count; i++)
            Bear();
    }

    protected internal override void OnCreated()
    {
        _particles = new Particle[Most];
        _vertices = new FlatVertex[Most * 4];
        _indices = new ushort[Most * 6];
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < _indices.Length; i++)
            _indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        _count = 0;
    }

    protected internal override void OnUpdate()
    {
        for (var i = _count - 1; i >= 0; i--)
        {
            ref var particle = ref _particles[i];
            particle.Age += Time.Delta;
            var sway = Sway * MathF.Sin(particle.Age * SwaysPerSecond * MathF.Tau + particle.Turn);
            particle.Velocity += (Pull + Vector3.UnitX * sway) * Time.Delta;
            particle.Position += particle.Velocity * Time.Delta;
            if (particle.Age >= particle.Life)
                particle = _particles[--_count];
        }
        _due += Rate * Time.Delta;
        for (; _due >= 1; _due--)
            Bear();
    }

    protected internal override void Draw(Camera camera)
    {
        var (right, up) = (camera.Transform.Right, camera.Transform.Up);
        for (var i = 0; i < _count; i++)
        {
            ref var particle = ref _particles[i];
            // A short cut along the way, pointed at both ends. It shrinks to nothing instead of fading: a print has no half tones.
            var age = particle.Age / particle.Life;
            var way = Vector2.Normalize(new Vector2(Vector3.Dot(particle.Velocity, right), Vector3.Dot(particle.Velocity, up)) + TinyWay);
            var size = particle.Size * (Swells ? MathF.Sin(age * MathF.PI) : 1 - age);
            var along = (right * way.X + up * way.Y) * size;
            var across = (up * way.X - right * way.Y) * (size * Slimness);
            var colour = Colours[(int)(age * Colours.Length)];
            _vertices[i * 4] = new FlatVertex(particle.Position - along, new Vector2(0, 1), colour);
            _vertices[i * 4 + 1] = new FlatVertex(particle.Position - across, new Vector2(1, 1), colour);
            _vertices[i * 4 + 2] = new FlatVertex(particle.Position + along, new Vector2(1, 0), colour);
            _vertices[i * 4 + 3] = new FlatVertex(particle.Position + across, new Vector2(0, 0), colour);
        }
        if (_count > 0)
            Devices.Graphics.Draw(_vertices.AsSpan(0, _count * 4), _indices.AsSpan(0, _count * 6), Material);
    }

    void Bear()
    {
        if (_count == Most)
            return;
        _particles[_count++] = new Particle
        {
            Position = Transform.Position + Random(Area),
            Velocity = Velocity + Random(Scatter),
            Life = Lifetime * (0.6f + 0.4f * _random.NextSingle()),
            Size = Size * (0.5f + 0.5f * _random.NextSingle()),
            Turn = _random.NextSingle() * MathF.Tau,
        };
    }

    Vector3 Random(Vector3 spread) =>
        spread * (new Vector3(_random.NextSingle(), _random.NextSingle(), _random.NextSingle()) * 2 - Vector3.One);
}
