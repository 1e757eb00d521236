namespace Game;

/// <summary>Raises dust under the foot that the walk sets down.</summary>
public sealed class SpiderLordFootStepParticles : Component
{
    public List<ParticleEffect> FootParticles = [];

    public void SpiderLordFootStepEvent(int foot) => FootParticles[foot].Play();
}
