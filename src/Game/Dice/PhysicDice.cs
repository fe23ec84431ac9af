using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A die that is thrown for real. The throw is known beforehand, so the mesh is turned to end on the value of the rules.</summary>
/// <remarks>The object's forward is the direction of the throw. Below it are the body, the inverter and the visible mesh.</remarks>
public sealed class PhysicDice : Component, IDiceOnBoard
{
    const float ROLL_FORCE = 30, ROLL_TORQUE = 3, ROLL_SCATTER = 0.3f;
    const float FlatEnough = 0.1f, LowEnough = 0.03f;
    const float Mass = 4.6f;

    Transform _body = null!, _rotationInverter = null!;
    MeshRenderer _visuals = null!;
    PhysicsBody _physics = null!;
    int _expectedResult;
    Quaternion _expectedRotation;
    bool _valid;

    public DieShape Shape { get; set; } = null!;
    public PhysicsWorld World { get; set; } = null!;
    public Dice DiceModel { get; private set; } = null!;

    public Transform DiceObjectTransform => _visuals.Transform;
    public Transform DiceContainerParentTransform => _rotationInverter;

    public Vector3 DiceContainerScale
    {
        get
        {
            var scale = new Vector3(_rotationInverter.World.M11, _rotationInverter.World.M12, _rotationInverter.World.M13).Length();
            return _visuals.Transform.LocalScale / scale;
        }
    }

    public bool IsSleeping => _physics.IsAsleep;

    /// <summary>Whether the die lies on the table and not on another one.</summary>
    public bool IsOnTable => _physics.Position.Y < Shape.RestingHeight + LowEnough;

    /// <summary>Whether the die lies flat on one face.</summary>
    public bool Valid
    {
        get
        {
            GetCurrentNumber();
            return _valid;
        }
    }

    /// <summary>Builds the parts of the die; the mesh begins hidden.</summary>
    public void Build(SceneObject visual)
    {
        _body = new SceneObject("Body", Owner).Transform;
        _rotationInverter = new SceneObject("Inverter", _body.Owner).Transform;
        visual.Transform.SetParent(_rotationInverter, keepWorld: false);
        _visuals = visual.Get<MeshRenderer>()!;
        _physics = World.AddBody(Shape.Corners, Mass);
    }

    public void Initialize(Dice dice)
    {
        DiceModel = dice;
        AdventurerTint.Give(_visuals.Owner, dice.Id.AdventurerId);
    }

    /// <summary>Throws the die; the random values are its own and leave the draws of the game alone.</summary>
    public void Roll()
    {
        static float Next() => Random.Shared.NextSingle();

        ResetPhysics();
        _physics.Kinematic = false;
        var (x, y, z) = (Next() - 0.5f, Next() - 0.5f, Next() - 0.5f);
        var scatter = Next() * ROLL_SCATTER - ROLL_SCATTER / 2;
        var direction = Direction(Transform.Forward + new Vector3(x, y, z) * scatter);
        _physics.AddImpulse(direction * (Next() * ROLL_FORCE + ROLL_FORCE / 2));
        var turn = new Vector3(Next(), Next(), Next());
        _physics.AddAngularImpulse(turn * (Next() * ROLL_TORQUE + ROLL_TORQUE / 2));
    }

    /// <summary>Puts the die back to where it is thrown from, still and unturned.</summary>
    public void ResetPhysics()
    {
        _physics.Kinematic = false;
        _physics.Stop();
        _physics.Kinematic = true;
        _physics.Position = Transform.Position;
        _physics.Rotation = Transform.Rotation;
        (_body.LocalPosition, _body.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        _rotationInverter.LocalRotation = _visuals.Transform.LocalRotation = Quaternion.Identity;
    }

    /// <summary>The value of the face that looks up.</summary>
    public int GetCurrentNumber()
    {
        var (best, nearest) = (0, float.MaxValue);
        for (var i = 0; i < Shape.Directions.Count; i++)
        {
            var distance = Vector3.Distance(Vector3.Transform(Shape.Directions[i], _physics.Rotation), Vector3.UnitY);
            if (distance < nearest)
                (best, nearest) = (i, distance);
        }
        _valid = nearest < FlatEnough;
        return best + 1;
    }

    public void SetCurrentValueAsExpected() => (_expectedResult, _expectedRotation) = (GetCurrentNumber(), _physics.Rotation);

    /// <summary>Turns the mesh inside the body, so that the known throw ends with this value on top, as upright as it can be.</summary>
    public void PrepareResultChange(int expectedFinalResult)
    {
        if (expectedFinalResult < 1 || expectedFinalResult > Shape.Directions.Count || _expectedResult == 0)
            return;
        _rotationInverter.LocalRotation = Quaternion.Inverse(Shape.TurnsToFirst(_expectedResult).First());
        var inverted = _expectedRotation * _rotationInverter.LocalRotation;
        var up = Shape.UpOf(expectedFinalResult);
        _visuals.Transform.LocalRotation = Shape.TurnsToFirst(expectedFinalResult).MaxBy(turn => Vector3.Transform(up, inverted * turn).Z);
    }

    public RecordStepData GetSimulationStepData() => new(_physics.Position, _physics.Rotation);

    public void PlaySimulationStep(RecordStepData step)
    {
        _physics.Kinematic = true;
        (_body.Position, _body.Rotation) = (step.position, step.rotation);
    }

    public void SetVisualsVisibility(bool visible) => _visuals.Owner.SetActive(visible);

    protected override void OnDestroyed() => World.Remove(_physics);

    static Vector3 Direction(Vector3 vector) => vector.Length() > 0.00001f ? Vector3.Normalize(vector) : Vector3.Zero;
}
